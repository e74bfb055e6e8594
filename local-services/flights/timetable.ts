import type { AirportRecord, Fare, FlightOption, FlightSearchRequest, FlightSegment } from '@/core/records/flight';
import { airportList } from './data/airports';

/** Made-up airlines: code, name and how their prices stand to the others'. */
export const airlines = [
  ['MR', 'Martı Hava Yolları', 1],
  ['TQ', 'Turkuaz Air', 0.82],
  ['AK', 'Anadolu Kanat', 0.9],
] as const;

/** Minutes after midnight. */
const departures = [390, 525, 650, 790, 905, 1045, 1195, 1310];

export const clock = (minutes: number) =>
  `${String(Math.floor(minutes / 60) % 24).padStart(2, '0')}:${String(minutes % 60).padStart(2, '0')}`;

/** The platform's own way to write a time. Turkey is three hours ahead all year. */
const stamp = (day: string, minutes: number) => `/Date(${Date.parse(`${day}T00:00:00+03:00`) + minutes * 60_000})/`;

const isDomestic = ({ countryName }: AirportRecord) => countryName === 'Türkiye';

/** The airports that a code stands for; with `all` those of its whole city. */
export function airportsOf(code: string, all: boolean): AirportRecord[] {
  const city = airportList.find((airport) => airport.code === code || airport.code === `${code}ALL`)?.cityName;
  const inCity = airportList.filter((airport) => airport.cityName === city && !airport.code.includes('ALL'));
  return all ? inCity : inCity.filter((airport) => airport.code === code);
}

/** "31.12.2027" as "2027-12-31"; '' when it is no day. */
const toDay = (text: string) => (/^\d\d\.\d\d\.\d{4}$/.test(text) ? text.split('.').reverse().join('-') : '');

interface Trip {
  from: AirportRecord;
  to: AirportRecord;
  day: string;
  isReturn: boolean;
}

function fly(
  { from, to, day, isReturn }: Trip,
  i: number,
  passengers: FlightSearchRequest['RequestedPassengers'],
): FlightOption {
  const [code, airline, level] = airlines[i % airlines.length]!;
  const domestic = isDomestic(from) && isDomestic(to);
  const stop =
    i % 4 === 3
      ? airportList.find((airport) => airport.code === 'ESB' && airport !== from && airport !== to)
      : undefined;
  const start = departures[i]!;
  const duration = domestic ? 75 : 205;

  const leg = (a: AirportRecord, b: AirportRecord, leaves: number, waits: number): FlightSegment => ({
    Departure: a.code,
    Arrival: b.code,
    DepartureCity: a.cityName,
    ArrivalCity: b.cityName,
    DepartureDate: stamp(day, leaves),
    ArrivalDate: stamp(day, leaves + duration),
    DepartureTime: clock(leaves),
    ArrivalTime: clock(leaves + duration),
    FlightTime: clock(duration),
    FlightWaitTime: waits ? clock(waits) : '',
    CarrierCode: code,
    FlightNo: `${code}${1200 + i * 7 + (isReturn ? 1 : 0)}`,
    FlightClassList: [{ ClassName: 'Ekonomi', ClassType: 'Y' }],
    ConnectedNext: waits > 0,
    BagInfo: level < 0.9 ? '8 kg kabin bagajı' : '15 kg bagaj',
  });
  const legs = stop ? [leg(from, stop, start, 85), leg(stop, to, start + duration + 85, 0)] : [leg(from, to, start, 0)];

  // A little dearer each day nearer to the weekend, and in the morning and evening.
  const weekday = new Date(day).getUTCDay();
  const price =
    Math.round((domestic ? 1450 : 5200) * level * (1 + weekday * 0.04) * (1 + Math.abs(i - 3.5) * 0.05)) + 0.9;
  const rows = passengers.map(({ PassengerType: type, Count }): Fare & { TotalPrice: number } => {
    const each = price * { 1: 1, 2: 0.8, 3: 0.2 }[type];
    return {
      PassengerType: ({ 1: 'Adult', 2: 'Child', 3: 'Infant' } as const)[type],
      PassengerCount: Count,
      BasePrice: Math.round(each * Count * 0.78 * 100) / 100,
      TotalPrice: Math.round(each * Count * 100) / 100,
      FareGroupId: isReturn ? '2' : '1',
    };
  });
  return {
    FlightId: [from.code, to.code, day, i].join('-'),
    FlightPrice: Math.round(rows.reduce((sum, row) => sum + row.TotalPrice, 0) * 100) / 100,
    IsDomestic: domestic,
    IsReturnFlight: isReturn,
    SegmentCount: legs.length,
    Carrier: code,
    AirWay: airline,
    FlightDateTime: stamp(day, start),
    FareList: rows,
    FlightList: legs,
  };
}

/** The flights of a day, and those back when a return day is given. */
export function findFlights(search: Partial<FlightSearchRequest>): FlightOption[] {
  const { Departure = '', Arrival = '', DepartureDate = '', ArrivalDate = '', RequestedPassengers = [] } = search;
  const [from, to] = [Departure, Arrival].map((code) => airportsOf(code, search.AllPortInCity === 1));
  if (!from?.length || !to?.length) return [];
  const trip = (a: AirportRecord[], b: AirportRecord[], date: string, isReturn: boolean) => {
    const day = toDay(date);
    if (!day) return [];
    return departures.map((_, i) =>
      fly({ from: a[i % a.length]!, to: b[i % b.length]!, day, isReturn }, i, RequestedPassengers),
    );
  };
  return [...trip(from, to, DepartureDate, false), ...trip(to, from, ArrivalDate, true)];
}
