import { FlightDirection } from '@/core/helpers/flight-enums';
import type { AirportRecord } from '@/core/records/flight';

/** The hotel's page sends "departure", the search forms send the Turkish name. */
export const isDeparture = (direction: string) => [FlightDirection.departure, 'departure'].includes(direction);

export const airportTitle = ({ cityName, name, code }: AirportRecord) =>
  `${[cityName, name].filter(Boolean).join(' - ')} (${code})`;

/** City and country; empty unless both are known. */
export const airportPlace = ({ cityName, countryName }: AirportRecord) =>
  cityName && countryName ? `${cityName}, ${countryName}` : '';
