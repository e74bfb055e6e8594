/*
 * Answers the calls of a flight booking up to its price and hands over to the payment routes. A
 * session comes first, a search stores its flights under a new id, and a fare list looks the
 * chosen ones up there and registers their total as a process to be paid. All of this is held in
 * memory until `reset`.
 */
import { randomUUID } from 'node:crypto';

import type { FareListResult, FlightOption, FlightSearchResult } from '@/core/records/flight';
import { toCents } from '../reservation/money';
import { Refusal, type Area, type Call } from '../route';
import { addProcess, forgetPayments, paymentRoutes } from './payment';
import { findFlights } from './timetable';

const SESSION_MS = 20 * 60_000;

/** End of each session. */
const sessions = new Map<unknown, number>();
/** Each search's flights by their ids. */
const searches = new Map<unknown, Map<unknown, FlightOption>>();

/**
 * An unknown session counts as ended at 0, so it needs no case of its own.
 */
const isAlive = ({ AuthId }: Call['body']) => (sessions.get(AuthId) ?? 0) > Date.now();

/** Checks the session of a call, and extends it. */
function check({ body }: Call) {
  // Routes that call this stop here without a live session, before they read or store anything.
  if (!isAlive(body)) throw new Refusal('Oturum bulunamadı.');
  // The twenty minutes start again with each checked call. Asking whether a session is available
  // doesn't extend it.
  sessions.set(body.AuthId, Date.now() + SESSION_MS);
  return body;
}

/** The flight-reservation platform: it knows no envelope and writes its keys with capitals. */
export const flightPlatform: Area = {
  routes: [
    {
      call: 'POST /Auth/CreateSession',
      answer({ body }) {
        if (!body.AgencyId || !body.Password) throw new Refusal('Acente bilgileri hatalı.');
        const AuthId = randomUUID();
        sessions.set(AuthId, Date.now() + SESSION_MS);
        return { AuthId };
      },
    },
    { call: 'POST /Auth/SessionAvailable', answer: ({ body }) => isAlive(body) },
    { call: 'POST /Auth/KillSession', answer: ({ body }) => sessions.delete(body.AuthId) },
    {
      call: 'POST /flight/Search',
      answer(call): FlightSearchResult {
        const flights = findFlights(check(call));
        const SearchId = randomUUID();
        // Kept so that the price later comes from these flights and not from the caller.
        searches.set(SearchId, new Map(flights.map((flight) => [flight.FlightId, flight])));
        return { Result: flights, SearchId };
      },
    },
    {
      call: 'POST /flight/FareList',
      answer(call): FareListResult {
        const { SearchId, FlightIdList } = check(call);
        const flights = (Array.isArray(FlightIdList) ? FlightIdList : []).map((id) => searches.get(SearchId)?.get(id));
        // One unknown id refuses the whole choice, as does an empty list or an unknown search; a
        // partial total would be charged as if it were complete.
        if (!flights.length || flights.includes(undefined)) throw new Refusal('Seçtiğiniz uçuş artık satışta değil.');
        // A domestic return trip brings two flights, each with its own fares; a trip abroad brings
        // one.
        const FareList = flights.flatMap((flight) => flight!.FareList as FareListResult['FareList']);
        const total = FareList.reduce((sum, { TotalPrice = 0 }) => sum + TotalPrice, 0);
        return {
          FareList,
          ProcessId: addProcess({ flightIds: FlightIdList as unknown[], total: toCents(total) }),
          IsCIP: null,
        };
      },
    },
    ...paymentRoutes(check),
  ],
  reset() {
    sessions.clear();
    searches.clear();
    // The processes and payments live in the payment module and have to be emptied along with
    // these maps.
    forgetPayments();
  },
};
