/*
 * Checks what is derived from a hotel page's data: the entry for visited hotels, gifts, tabs and
 * sections, running events and a room's photos. The cases are mostly sparse pages, since nearly
 * every field may be missing.
 */
import type { HotelDetailData } from '@/core/records/hotel-page';

import { giftsOf, visitedHotel } from './page-data';
import { normalizeImages } from './room-images';
import { sectionTabs, shownSections } from './sections';
import { isOn } from './shown-events';

/**
 * The second price of 1 is there to show that only the first price of the first room is taken.
 */
const page: HotelDetailData = {
  hotel: { id: 7, name: 'Deniz Otel', IsPremium: true, score: 9 },
  sliders: [{ dynamicURL: 'https://photos.example/{Resolution}/a.jpg' }],
  mealDetails: [{ serviceName: 'Her Şey Dahil' }],
  calculateHotelPrice: { rooms: [{ name: 'Oda', prices: [{ price: 7000, posterPrice: 10000 }, { price: 1 }] }] },
};

test('a visited hotel is remembered by what its page tells', () => {
  expect(visitedHotel(page, '')).toMatchObject({
    id: 7,
    hotelName: 'Deniz Otel',
    photoUrl: 'https://photos.example/960x475/a.jpg',
    mealTypeDesc: 'Her Şey Dahil',
    isPremium: true,
    price: 7000,
    posterPrice: 10000,
  });
  // The name known at opening goes before the page's own, which is absent here. Missing photo and
  // city become empty texts, not undefined.
  expect(visitedHotel({ hotel: { id: 7 } }, 'Deniz')).toMatchObject({ hotelName: 'Deniz', photoUrl: '', city: '' });
});

// A title alone doesn't count, nor does a note of blanks; the gift must also be active.
test('a campaign without words is no gift', () => {
  const note = { NoteType: '7', Active: true };
  const notes = [
    { ...note, Title: 'Balayı', Note: ' ' },
    note,
    { ...note, Note: 'Meyve sepeti' },
    { ...note, Active: false },
  ];
  expect(giftsOf({ notes })).toEqual([notes[2]]);
});

const activity = (show_on_app: string) => ({ component: { componentData: { Activity: [{ show_on_app }] } } });
const always = ['Genel Bakış', 'Odalar'];

// The number counts sections, which can exceed the tabs: an event marked "n" gets no tab, yet its
// section is kept, so there are 2 tabs and 3 sections. Reviews need showScore for both.
test.each<[string, HotelDetailData, string[], number]>([
  ['a bare page', { hotel: {} }, always, 2],
  ['an event for the app', activity('y'), [...always, 'Etkinlikler'], 3],
  ['an event for others may still be shown', activity('n'), always, 3],
  [
    'campaigns and a meal concept',
    { hotel: { mealSummary: '<p>…</p>' }, campaigns: [{}], flags: [] },
    [...always, 'Kampanyalar', 'Özellikler'],
    4,
  ],
  ['reviews', { hotel: { showScore: true }, comments: { commentList: [{}] } }, [...always, 'Yorumlar'], 3],
  ['reviews of a hotel without score', { hotel: {}, comments: { commentList: [{}] } }, always, 2],
])('tabs and sections of %s', (_, given, labels, count) => {
  expect(sectionTabs(given).map(({ label }) => label)).toEqual(labels);
  expect(shownSections(given)).toHaveLength(count);
});

// Both ends are inclusive: an event starting or ending at exactly 12:00:00 is on, one second
// beyond is off. Without any dates show_on_app doesn't matter, but with dates it must be "y". A
// date that can't be read turns the event off.
test.each([
  [{}, true],
  [{ start_at: '', end_at: '', show_on_app: 'n' }, true],
  [{ start_at: '2027-05-01', end_at: '2027-06-01', show_on_app: 'y' }, true],
  [{ start_at: '2027-05-01', end_at: '2027-06-01', show_on_app: 'n' }, false],
  [{ start_at: '2027-05-10T12:00:00Z', show_on_app: 'y' }, true],
  [{ start_at: '2027-05-10T12:00:01Z', show_on_app: 'y' }, false],
  [{ end_at: '2027-05-10T12:00:00Z', show_on_app: 'y' }, true],
  [{ end_at: '2027-05-10T11:59:59Z', show_on_app: 'y' }, false],
  [{ start_at: 'yakında', show_on_app: 'y' }, false],
  [{ end_at: 'sonra', show_on_app: 'y' }, false],
])('at noon the event %j is on: %s', (event, expected) => {
  expect(isOn(event, Date.parse('2027-05-10T12:00:00Z'))).toBe(expected);
});

// The room's own list replaces photoUrl, which is used only when that list is empty. Empty
// addresses are dropped.
test.each([
  ['a.jpg', ['b.jpg', 'c.jpg'], ['b.jpg', 'c.jpg']],
  ['a.jpg', [], ['a.jpg']],
  ['a.jpg', ['b.jpg', ''], ['b.jpg']],
  [undefined, undefined, []],
])('photos of a room with %j and %j', (photoUrl, roomPhotos, photos) => {
  expect(normalizeImages(photoUrl, roomPhotos)).toEqual(photos);
});
