export interface Departure {
  /** Departure in minutes after midnight. */
  at: number;
  /** Index in the list of airlines. */
  airline: number;
  /** Price for an adult on a Sunday, in lira. */
  price: number;
  /** Stops on the way, each with its minutes. */
  stops?: [code: string, minutes: number][];
  /** The platform doesn't say when it leaves. */
  isUntimed?: true;
}

const time = (text: string) => Number(text.slice(0, 2)) * 60 + Number(text.slice(3));

/** Flights for each case of the list: at the same hour, at the same price, around midnight, with stops. */
const toIzmir: Departure[] = [
  { at: time('00:00'), airline: 0, price: 1231.9 },
  { at: time('10:00'), airline: 1, price: 1487.4 },
  { at: time('10:00'), airline: 2, price: 1612.75 },
  { at: time('13:35'), airline: 0, price: 1612.75 },
  {
    at: time('16:20'),
    airline: 1,
    price: 1849.15,
    stops: [
      ['ESB', 50],
      ['AYT', 80],
    ],
  },
  { at: time('23:59'), airline: 2, price: 1378.6 },
  { at: time('11:10'), airline: 0, price: 1305.3, isUntimed: true },
];

const fromIzmir: Departure[] = [
  { at: time('07:15'), airline: 0, price: 1544.2 },
  { at: time('12:40'), airline: 1, price: 1268.45 },
  { at: time('18:05'), airline: 2, price: 1731.6 },
  { at: time('21:30'), airline: 0, price: 1420.05, stops: [['ESB', 65]] },
];

const toAnkara: Departure[] = Array.from({ length: 300 }, (_, i) => ({
  at: Math.floor((i * 1440) / 300),
  airline: i % 3,
  price: 990 + ((i * 37) % 300) * 7.35,
  stops: i % 10 === 9 ? [['AYT', 45]] : undefined,
}));

export const departures: Record<string, Departure[]> = {
  'İstanbul-İzmir': toIzmir,
  'İzmir-İstanbul': fromIzmir,
  'İstanbul-Ankara': toAnkara,
};

/** Flights on all other routes, dearer in the morning and in the evening. */
export const usualDepartures = (price: number): Departure[] =>
  [390, 525, 650, 790, 905, 1045, 1195, 1310].map((at, i) => ({
    at,
    airline: i % 3,
    price: Math.round(price * [1, 0.82, 0.9][i % 3]! * (1 + Math.abs(i - 3.5) * 0.05)) + 0.9,
    stops: i % 4 === 3 ? [['ESB', 85]] : undefined,
  }));
