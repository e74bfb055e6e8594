/*
 * Checks the pure helpers behind the campaign pages: cutting texts, choosing colours, finding the
 * list behind an address and building a picture's address. Nothing is rendered or requested.
 */
import { colors } from '@/components/colors';

import { foldedText, orNothing } from './campaign-texts';
import { cardColors, conditionsPicture, listBehind, mapToCampaignBannerData } from './campaigns';

// 400 and 401 are the two sides of the limit. The dots are added to the 400 kept characters, so
// the short form has 403.
test('a text is cut after 400 characters, and "null" is no code', () => {
  expect(foldedText('a'.repeat(400))).toEqual({ isLong: false, short: 'a'.repeat(400) });
  expect(foldedText('a'.repeat(401))).toEqual({ isLong: true, short: `${'a'.repeat(400)}...` });
  expect([undefined, '', 'null', 'YAZ10'].map(orNothing)).toEqual([undefined, undefined, undefined, 'YAZ10']);
});

// Each row gives cardBg, the card's colours, then the sheet's two colours and its text colour. A
// single colour leaves the sheet without any.
test.each([
  [undefined, ['#782b90'], [undefined, undefined, colors.ink]],
  [['#111'], ['#111'], [undefined, undefined, colors.ink]],
  [
    ['#111', '#222', '#333'],
    ['#111', '#222', '#333'],
    ['#111', '#222', colors.white],
  ],
])('of the colours %j the card takes all, its sheet two', (cardBg, card, sheet) => {
  expect(cardColors({ cardBg })).toEqual(card);
  const { popupColor1, popupColor2, popupTextColor } = mapToCampaignBannerData({ cardBg });
  expect([popupColor1, popupColor2, popupTextColor]).toEqual(sheet);
});

// The second address contains both "/turlar" and "/yurtici-oteller", so it proves that the hotel
// pattern is tried first.
test.each([
  ['https://x/yurtdisi-oteller?a=1', 'HotelListScreen'],
  ['https://x/turlar/yurtici-oteller', 'HotelListScreen'],
  ['https://x/turlar', 'TourList'],
  ['https://x/kampanya', undefined],
])('the button to %s leads to %s', (address, list) => expect(listBehind(address)).toBe(list));

test("a picture is an address, or a path on the campaigns' host", () => {
  expect(conditionsPicture({ image: 'https://x/y.jpg' })).toBe('https://x/y.jpg');
  expect(conditionsPicture({ image: 'images/y.jpg' })).toMatch(/^http.*[^/]\/images\/y\.jpg$/);
  expect(conditionsPicture({})).toBeUndefined();
});
