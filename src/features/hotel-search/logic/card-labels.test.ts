import type { HotelNote } from '@/core/records/hotel-search';

import { cancellationLabel, eventsOnCard, photoSources, shownScore } from './card-labels';
import { campaignNotes, featureNotes } from './card-notes';

test('features are looked for among the first four notes of all kinds, campaigns among all', () => {
  const note = (noteType: string, title: string, active = true): HotelNote => ({ noteType, title, active });
  const notes = [
    note('7', 'Gece'),
    note('2', 'Plaj'),
    note('2', 'Kapalı', false),
    note('3', 'Sahne'),
    note('2', 'Havuz'),
    note('7', 'Masaj'),
  ];
  expect(featureNotes(notes).map(({ title }) => title)).toEqual(['Plaj']);
  expect(campaignNotes(notes).map(({ title }) => title)).toEqual(['Gece', 'Masaj']);
  expect([featureNotes(undefined), campaignNotes(null)]).toEqual([[], []]);
});

const free = { cancellationInsurance: true, cancellationInsPrice: 0, cancellationInsDesc: '3 gün öncesine kadar' };

test.each([
  [{ ...free, cancellationInsurance: false }, undefined, undefined],
  [free, 'Ücretsiz İptal', '3 gün öncesine kadar'],
  [{ ...free, freeCancellationPenalty: true, contractType: 3 }, 'İptal Koşulu', '3 gün öncesine kadar'],
  [{ ...free, freeCancellationPenalty: true, contractType: 5 }, 'Ücretsiz İptal', '3 gün öncesine kadar'],
  [{ cancellationInsurance: true }, 'Ücretsiz İptal', undefined],
  [
    { ...free, cancellationInsPrice: 450 },
    'İptal Güvence Paketi',
    '%100 kesintisiz iptal güvence paketi ile rezervasyonunuzu şimdi güvenle yaptırın',
  ],
])('cancellation %#', (hotel, text, info) => {
  const label = cancellationLabel(hotel);
  expect([label?.text, label?.info]).toEqual([text, info]);
});

test.each([
  [5.9, 'ZentraVoya', undefined],
  [6, 'ZentraVoya', 6],
  [10, 'ZentraVoya', 10],
  ['9,4', 'Google', '9,4'],
  [10, 'Google', undefined],
  [undefined, 'Google', undefined],
])('a score of %s from %s shows %s', (score, scoreProvider, shown) =>
  expect(shownScore({ score, scoreProvider })).toBe(shown),
);

test('a card has room for two events and counts the others', () => {
  const count = (length: number) => {
    const activities = Array.from({ length }, (_, id) => ({ id, artist: '', image: '', date: [] }));
    const { first, more } = eventsOnCard({ activities });
    return [first.length, more];
  };
  expect([0, 1, 2, 5].map(count)).toEqual([
    [0, 0],
    [1, 0],
    [2, 0],
    [2, 3],
  ]);
});

test('a gap in the gallery shows the cover on premium cards alone, and no gallery the cover on both', () => {
  const hotel = { photoUrl: 'a', premiumMobileUrl: 'p', galleryList: [{ dynamicUrl: 'b' }, { dynamicUrl: '' }] };
  expect(photoSources(hotel).photos).toEqual(['b', undefined]);
  expect(photoSources({ ...hotel, isPremium: true }).photos).toEqual(['b', 'p']);
  expect(photoSources({ ...hotel, galleryList: [] }).photos).toEqual(['a']);
});
