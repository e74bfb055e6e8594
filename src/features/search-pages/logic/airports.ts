import { FlightDirection } from '@/core/helpers/flight-enums';
import type { AirportRecord } from '@/core/records/flight';

/** The hotel's page names the direction otherwise than the search forms do. */
export const isDeparture = (direction: string) => [FlightDirection.departure, 'departure'].includes(direction);

export const airportTitle = ({ cityName, name, code }: AirportRecord) =>
  `${[cityName, name].filter(Boolean).join(' - ')} (${code})`;

/** "" unless both are known. */
export const airportPlace = ({ cityName, countryName }: AirportRecord) =>
  cityName && countryName ? `${cityName}, ${countryName}` : '';
