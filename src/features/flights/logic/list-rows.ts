import { FlightDirection, SelectWay } from '@/core/helpers/flight-enums';
import { dayOf } from '@/core/helpers/stay';
import type { FlightOption } from '@/core/records/flight';
import type { FlightState } from '@/core/store/flight';

import { isAbroad } from './choice';
import { writeAirport } from './flight-info';

export type Way = 'departure' | 'arrival';

/** One way of the trip, with the flight that was chosen for it. */
export interface Section {
  way: Way;
  direction: FlightDirection;
  /** Departure airport; for both ways at once also the arrival airport. */
  airports: string;
  origin: string;
  day: number | null;
  /** Whether the previous and the next day can be chosen; without it the day is fixed. */
  steps?: { hasPrevious: boolean; hasNext: boolean };
  chosen: FlightOption | null;
}

/** Flights to choose from, for each way. */
export type Offers = Record<Way, FlightOption[]>;

type Trip = Pick<FlightState, 'criteria' | 'departureDate' | 'arrivalDate' | 'result' | 'departure' | 'arrival'>;

const isLater = (day: number | null, other: number | null) => dayOf(day ?? 0) > dayOf(other ?? 0);

/** The ways that the trip needs. Abroad one choice covers both. */
export function getSections(trip: Trip): Section[] {
  const { criteria, departureDate, arrivalDate, result } = trip;
  if (!criteria) return [];
  const [from, to] = [writeAirport(criteria.departure), writeAirport(criteria.arrival)];
  const hasReturn = criteria.way === SelectWay.RoundTrip;
  const there = {
    way: 'departure',
    origin: from,
    day: departureDate,
    chosen: trip.departure,
  } as const;
  if (hasReturn && isAbroad(result)) {
    return [{ ...there, direction: FlightDirection.international, airports: `${from} - ${to}` }];
  }

  const outbound: Section = {
    ...there,
    direction: FlightDirection.departure,
    airports: from,
    steps: {
      hasPrevious: isLater(departureDate, Date.now()),
      hasNext: !hasReturn || isLater(arrivalDate, departureDate),
    },
  };
  const back: Section = {
    way: 'arrival',
    direction: FlightDirection.arrival,
    airports: to,
    origin: to,
    day: arrivalDate,
    steps: { hasPrevious: isLater(arrivalDate, departureDate), hasNext: true },
    chosen: trip.arrival,
  };
  return hasReturn ? [outbound, back] : [outbound];
}

/** Whether no flight was found for it, so that the trip can't be made. */
export const isEmpty = ({ way, chosen }: Section, offers: Offers) => !chosen && !offers[way].length;

const FOLDED_COUNT = 3;

export type ListRow =
  | { kind: 'chosen' | 'header'; section: Section }
  | { kind: 'flight'; section: Section; flight: FlightOption }
  | { kind: 'footer'; section: Section; isOpen: boolean };

/** Rows of the list. A chosen flight replaces the list of its way. */
export function toRows(sections: Section[], offers: Offers, openWays: readonly Way[]): ListRow[] {
  return sections
    .filter((section) => !isEmpty(section, offers))
    .flatMap((section): ListRow[] => {
      if (section.chosen) return [{ kind: 'chosen', section }];
      const isOpen = openWays.includes(section.way);
      const flights = isOpen ? offers[section.way] : offers[section.way].slice(0, FOLDED_COUNT);
      return [
        { kind: 'header', section },
        ...flights.map((flight) => ({ kind: 'flight', section, flight }) as const),
        { kind: 'footer', section, isOpen },
      ];
    });
}

export const rowKey = (row: ListRow) =>
  row.kind === 'flight' ? `${row.section.way}-${row.flight.FlightId}` : `${row.section.way}-${row.kind}`;

/** Price in the footer. Abroad an option's first fare is the price of both ways. */
export function getTicketPrice(
  { criteria, departure }: Pick<FlightState, 'criteria' | 'departure'>,
  total: number | null,
) {
  if (!departure) return 0;
  if (departure.IsDomestic || criteria?.way !== SelectWay.RoundTrip) return total ?? 0;
  return departure.FareList?.[0]?.TotalPrice ?? 0;
}
