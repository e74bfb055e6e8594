import { isTransportTold, tourTransport } from './tour-transport';

const stops = {
  transportPoints: [
    { name: 'Kadıköy', time: '20:30' },
    { name: 'Havalimanı', code: 'SAW' },
  ],
};
const tour = {
  transportType: 'FF',
  transportTypeName: 'Otobüs ile Gidiş Dönüş',
  dateBegin: '2025-07-05T00:00:00',
  dateEnd: '2025-07-12T00:00:00',
  departureProgram: stops,
};

test('both ways are told, with what is needed on them', () => {
  const arrivalProgram = { transportPoints: [{ name: 'Kadıköy', isArrival: true }] };
  const additionalServices = [{ Name: 'Müze', RequiredAdult: true }, { Name: 'Kahvaltı' }];
  expect(tourTransport({ ...tour, arrivalProgram, additionalServices })).toEqual([
    {
      heading: 'Gidiş',
      lines: ['Tarih: 5 Temmuz 2025 Cumartesi', 'Kalkış: Kadıköy | 20:30', 'Kalkış: Havalimanı (SAW)'],
    },
    { heading: 'Dönüş', lines: ['Tarih: 12 Temmuz 2025 Cumartesi', 'Varış: Kadıköy'] },
    { heading: 'Ek Hizmetler', lines: [' - Müze'] },
  ]);
});

test.each([
  ['with stops on its way', tour, true],
  ['without transport', { ...tour, transportTypeName: 'Gidiş Yok, Dönüş Yok' }, false],
  ['of another type', { ...tour, transportType: 'BF' }, false],
  ['without stops', { ...tour, departureProgram: {} }, false],
  ['of which nothing is known', {}, false],
])('a tour %s tells of its transport: %s', (_, detail, isTold) => {
  expect(isTransportTold(detail)).toBe(isTold);
});
