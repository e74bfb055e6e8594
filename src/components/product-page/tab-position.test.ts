/*
 * Checks which tab belongs to a scroll position and how long a pressed tab stays chosen.
 */
import { followAim, tabAt } from './tab-position';

// The tolerance of 2 makes 498 reach the section at 500. The unmeasured third section is passed
// over.
test.each([
  [0, 0],
  [497, 0],
  [498, 1],
  [900, 1],
  [5000, 3],
])('at %i the tab is %i', (offset, tab) => expect(tabAt([400, 500, undefined, 1000], offset)).toBe(tab));

test('a tab stays chosen while the page nears its section, and until it moves on from there', () => {
  // Feeds the positions in turn and stays undefined once the aim is lost.
  const pass = (offsets: number[]) =>
    offsets.reduce<ReturnType<typeof followAim>>((aim, offset) => aim && followAim(aim, offset), {
      offset: 1000,
      distance: 1000,
    });
  expect(pass([10, 400, 999, 1000, 1000])).toBeDefined();
  // The page ends before its last section reaches the bar.
  expect(pass([400, 800, 800])).toBeDefined();
  // The distance grows from 0 to 10, beyond the tolerance.
  expect(pass([400, 1000, 990])).toBeUndefined();
  expect(pass([400, 300])).toBeUndefined();
});
