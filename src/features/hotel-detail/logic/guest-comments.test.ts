/*
 * Checks which comments are listed, how their gaps are filled and when score bars are drawn. The
 * guests' two comments and their expected form are shared by several cases.
 */
import { guestComments, listedComments, scoreBars } from './guest-comments';

const commentList = [
  { commentText: ' Deniz çok güzeldi. ', customerName: 'Elif A.', publishDate: '2024-03-05T14:30:00' },
  { publishDate: 'dün' },
];

/**
 * The second comment has no text or name and an unreadable date, so it becomes "Anonim" with empty
 * texts. Both rates are the fixed 8 of guestComments.
 */
const shown = [
  { comment: 'Deniz çok güzeldi.', user: 'Elif A.', date: '05 Mart 2024', rate: 8 },
  { comment: '', user: 'Anonim', date: '', rate: 8 },
];

const chosen = { comment: 'Harika', user: 'Can B.', date: '', rate: 9 };

// An empty editors' list counts as none, so the guests' comments are asked for.
test.each([
  ['the guests’ own', { isPublic: true, commentList }, undefined, shown],
  ['none that are kept back', { isPublic: false, commentList }, [], []],
  ['none of a page without any', undefined, undefined, []],
  [
    'those of the editors alone',
    { isPublic: true, commentList },
    [{ comment: 'Harika', web_user_full_name: 'Can B.', point: 9 }],
    [chosen],
  ],
  ['an editor’s without texts', undefined, [{}], [{ comment: '', user: 'Anonim', date: '', rate: 0 }]],
])('lists %s', (_, comments, cmsComments, expected) => {
  expect(listedComments(comments, cmsComments)).toEqual(expected);
});

test('hands on the guests’ own comments, whatever the editors chose', () => {
  expect(guestComments({ isPublic: true, commentList })).toEqual(shown);
});

// 7.456 gives 74.56, rounded to 75 and so 0.75, while 12 is capped at 1. Missing scores keep an
// empty bar as long as another one is filled.
test('fills a bar by its score, rounded', () => {
  const bars = scoreBars({ isPublic: true, otelRoomAvgScore: 7.456, otelFoodAvgScore: 12 });
  expect(bars.map(({ rate, share }) => [rate, share])).toEqual([
    [7.456, 0.75],
    [12, 1],
    [0, 0],
    [0, 0],
  ]);
});

test.each([{ isPublic: true }, { isPublic: true, otelRoomAvgScore: 0 }, { isPublic: false, otelRoomAvgScore: 8 }])(
  'draws no bars for %j',
  (comments) => {
    expect(scoreBars(comments)).toEqual([]);
  },
);
