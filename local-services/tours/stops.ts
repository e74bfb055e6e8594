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

export function stopsOf({ from, transport }: Tour) {
  const { bus, airport } = stops[from]!;
  if (transport === 'bus') return bus.map(([name, time], index) => ({ id: index + 1, name, time, city: from }));
  return transport === 'flight' ? [{ id: 1, name: airport[0], code: airport[1], time: '08:30', city: from }] : [];
}
