/*
 * Covers the words for scores, the fallbacks of a hotel card, and the list that is filled with
 * hotels seen on the phone.
 */
import { getScoreText, hotelCard, hotelsOf, listChoices, VISITED_TITLE } from './hotel-lists';

// Values up to 10 are multiplied by ten, so '8,6' is judged as 86. Above that they count as out of
// 100: 84 reaches 75, but 11 reaches only the lowest step.
test.each([
  [undefined, undefined],
  ['abc', undefined],
  [-1, undefined],
  [9.5, 'Olağanüstü'],
  ['8,6', 'Mükemmel'],
  [7.5, 'Çok iyi'],
  [7.4, 'İyi'],
  [84, 'Çok iyi'],
  [11, 'İyi'],
  [0, 'İyi'],
])('a score of %s is "%s"', (score, word) => expect(getScoreText(score)).toBe(word));

test('a card leaves out what it does not know', () => {
  // A score of 0 shows no figure, yet still gets a word.
  expect(hotelCard({ city: 'Bodrum', score: 0 })).toEqual({
    name: 'Bilinmeyen Tesis',
    location: 'Bodrum',
    picture: undefined,
    score: undefined,
    scoreText: 'İyi',
  });
  expect(
    hotelCard({ title: 'A', hotelName: 'B', city: 'X', areaName: 'Y', score: '8,6', scoreText: 'Harika' }),
  ).toMatchObject({
    name: 'A',
    location: 'X, Y',
    score: '8,6/10',
    scoreText: 'Harika',
  });
});

test('the hotels seen last take the place of those the server sent', () => {
  const seen = { id: 7, hotelName: 'Deniz', photoUrl: '', isPremium: false };
  const lists = [
    { id: 1, title: VISITED_TITLE, hotels: [{ id: 99 }] },
    { id: 2, title: 'Yaz', hotels: [{ id: 3 }] },
  ];
  expect(listChoices(lists, false).map(({ id }) => id)).toEqual([2]);
  // Hotel 7 from the phone replaces hotel 99 from the server.
  expect(listChoices(lists, true).map((choice) => hotelsOf(choice, [seen]).map(({ id }) => id))).toEqual([[7], [3]]);
  expect(hotelsOf(undefined, [seen])).toEqual([]);
});
