/*
 * Runs one list of six entries through the group filter, the photo list and the viewer. The
 * expected numbers are positions in that list or pages of the viewer, which differ once a photo is
 * skipped.
 */
import { galleryGroups, photosIn, viewerPages } from './gallery';

/**
 * The second entry has no usable address, so the indexes 0, 2, 3, 4 and 5 remain.
 */
const images = [
  { dynamicURL: 'https://img.example/{Resolution}/oda-1.jpg', title: 'Oda' },
  { dynamicURL: ' ', url: '', title: 'Çatı' },
  { url: 'https://img.example/havuz.jpg', category: 'Havuz', isVideo: true },
  { dynamicURL: 'https://img.example/oda-2.jpg', description: 'Oda', tag: 'Plaj' },
  { dynamicURL: 'https://img.example/lobi.jpg', label: 'Lobi' },
  'https://img.example/deniz.jpg',
];

const indexes = (group?: string) => photosIn(images, group).map(({ imageIndex }) => imageIndex);

// Plain order compares character codes, which puts "Çatı" after "Oda". "Lobi" is only a label and
// makes no group.
test('offers every group once, in plain order, also one that can’t be shown', () => {
  expect(galleryGroups(images).map(({ label }) => label)).toEqual(['Tümü (6)', 'Havuz', 'Oda', 'Çatı']);
  expect(galleryGroups()).toEqual([{ label: 'Tümü (0)', value: 'all' }]);
});

test.each([
  [undefined, [0, 2, 3, 4, 5]],
  ['Oda', [0, 3]],
  ['oda', []],
  ['Çatı', []],
])('lists the group %s', (group, expected) => {
  expect(indexes(group)).toEqual(expected);
});

// Index 1 can't be shown, so the viewer opens index 2, its page 1. Index 99 falls back to the last
// page, 4.
test.each([
  [undefined, 0],
  [3, 2],
  [1, 1],
  [-4, 0],
  [99, 4],
])('the viewer opens the photo at %s on its page %s', (imageIndex, firstPage) => {
  expect(viewerPages(images, imageIndex).firstPage).toBe(firstPage);
});

test('a page has a badge where the photo has any words', () => {
  const { pages } = viewerPages(images);
  expect(pages.map(({ badge }) => badge)).toEqual(['Oda', 'Havuz', 'Oda', 'Lobi', undefined]);
  expect(pages.map(({ isVideo }) => isVideo)).toEqual([false, true, false, false, false]);
  expect(viewerPages([]).pages).toEqual([]);
});
