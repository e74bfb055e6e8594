import { leadsToThemes, listSuggestions, pickTerm } from './suggestions';

test('groups keep their order, and lists that are missing or empty leave no caption', () => {
  const hotels = [
    { label: 'Kum', city: 'Side, Antalya', country: 'Türkiye' },
    { label: 'Çam', description: 'Orman içinde', city: 'Sapanca', country: 'Türkiye' },
    { label: 'Deniz', country: 'Kıbrıs' },
  ];
  const groups = listSuggestions({ hotelTypes: [{ label: 'Butik' }], hotelCategories: [], hotels });
  expect(groups).toMatchObject([
    {
      caption: 'OTELLER',
      rows: [{ details: 'Side, Antalya, Türkiye' }, { details: 'Orman içinde' }, { details: 'Kıbrıs' }],
    },
    { caption: 'OTEL TİPLERİ', rows: [{ label: 'Butik' }] },
  ]);
});

test.each([
  [
    { name: 'Bodrum', label: 'Bodrum, Muğla', url: '/bodrum' },
    { name: 'Bodrum', hasDynamicPack: false },
  ],
  [
    { name: '', label: 'Spa', title: 'x' },
    { name: 'Spa', hasDynamicPack: false },
  ],
  [
    { title: 'Kıbrıs', url: '/kibris-otelleri' },
    { name: 'Kıbrıs', hasDynamicPack: true },
  ],
  [{ url: '/girne-kibris-otelleri' }, { name: '', hasDynamicPack: true }],
])('%j is stored whole, as %j', (entry, added) => {
  expect(pickTerm(entry)).toEqual({ ...entry, ...added });
});

test.each([
  ['/otel-kategorileri', true],
  ['/otel-kategorileri/spa', false],
  [undefined, false],
])('%s leads to the themes: %s', (url, expected) => {
  expect(leadsToThemes({ url })).toBe(expected);
});
