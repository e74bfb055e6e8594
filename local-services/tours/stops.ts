/*
 * Gives a tour's boarding points from a table by city: the airport for a flight, nothing without
 * transport, otherwise the bus stops. The table holds the evening times of overnight buses, so a
 * tour without nights has 14 hours taken off each, which turns 20:30 into 06:30.
 */
import { twoDigits } from '@/core/helpers/text';
import type { Tour } from './tour';

/** Pick-up points of the coach, or the airport, by city. */
const stops: Record<string, { bus: [name: string, time: string][]; airport: [name: string, code: string] }> = {
  İstanbul: {
    bus: [
      ['Kadıköy, Evlendirme Dairesi', '20:30'],
      ['Mecidiyeköy, Metro Çıkışı', '21:15'],
      ['İzmit, Otogar Karşısı', '23:00'],
    ],
    airport: ['Sabiha Gökçen Havalimanı', 'SAW'],
  },
  Ankara: {
    bus: [
      ['Kızılay, Güvenpark', '21:00'],
      ['Batıkent, Metro Çıkışı', '21:40'],
    ],
    airport: ['Esenboğa Havalimanı', 'ESB'],
  },
  İzmir: {
    bus: [
      ['Bornova, Metro Çıkışı', '19:30'],
      ['Karşıyaka, İskele', '20:15'],
    ],
    airport: ['Adnan Menderes Havalimanı', 'ADB'],
  },
  Bursa: {
    bus: [
      ['Osmangazi, Kent Meydanı', '22:00'],
      ['Nilüfer, Metro Çıkışı', '22:30'],
    ],
    airport: ['Yenişehir Havalimanı', 'YEI'],
  },
};

/** Buses drive through the night, but leave for a day tour in the morning. */
const inTheMorning = (time: string) => twoDigits(Number(time.slice(0, 2)) - 14) + time.slice(2);

export function stopsOf({ from, transport, nights }: Tour) {
  // Read before the transport is looked at, so even a tour without any needs a `from` that is a
  // key of the table.
  const { bus, airport } = stops[from]!;
  if (transport === 'flight') return [{ id: 1, name: airport[0], code: airport[1], time: '08:30', city: from }];
  if (transport === 'none') return [];
  return bus.map(([name, time], index) => ({
    id: index + 1,
    name,
    time: nights ? time : inTheMorning(time),
    city: from,
  }));
}
