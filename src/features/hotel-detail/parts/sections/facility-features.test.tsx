/*
 * Renders the whole facilities section with made-up flags and checks both sides of the folding
 * limits: 201 letters and four parts fold, 200 letters and three parts do not.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import type { HotelFlag } from '@/core/records/hotel-page';

import { FacilityFeatures } from './facility-features';

/**
 * Only the first part has a fee, so the star can be told from its absence.
 */
const parts = (count: number) => Array.from({ length: count }, (_, i) => ({ name: `Parça ${i}`, hasFee: i === 0 }));
const show = (...flags: HotelFlag[]) => render(<FacilityFeatures hotelDetail={{ flags }} />);
const text = (id: string) => screen.getByTestId(`facility-feature-${id}`);
const press = (id: string) => fireEvent.press(text(id));
/**
 * The query variant returns an empty list instead of throwing. The closing hyphen in the pattern
 * keeps flag 1 from matching flag 10.
 */
const partsOf = (flag: number) => screen.queryAllByTestId(new RegExp(`^facility-feature-subflag-${flag}-`));

test('what is longer than its place is folded, each for itself', () => {
  const long = { description: 'a'.repeat(201), subFlags: parts(4) };
  show({ name: 'Havuz', ...long }, { name: 'Spa', ...long });
  expect(text('description-0')).toHaveTextContent(`${'a'.repeat(200)}...`);
  expect(partsOf(0)).toHaveLength(3);

  // Opening the text of the first facility must leave both part lists at three.
  press('expand-desc-0');
  expect(text('description-0')).toHaveTextContent('a'.repeat(201));
  expect(text('expand-desc-0')).toHaveTextContent('Daha az oku');
  expect([partsOf(0).length, partsOf(1).length]).toEqual([3, 3]);

  // Now the other way round: the second list opens while its own text stays cut.
  press('expand-flags-1');
  expect([partsOf(0).length, partsOf(1).length]).toEqual([3, 4]);
  expect(text('description-1')).toHaveTextContent(/\.\.\.$/);
});

test('what fits has nothing to unfold', () => {
  // The fourth part has no name and must not count, or the link would appear. The flag without a
  // name drops out entirely, which leaves two titles, and Spa has no parts, which leaves one fee
  // note.
  const subFlags = [...parts(3), { name: '', hasFee: true }];
  show({ name: 'Havuz', description: 'a'.repeat(200), subFlags }, { name: '', subFlags }, { name: 'Spa' });
  expect(screen.getAllByTestId(/title/)).toHaveLength(2);
  expect(screen.queryAllByTestId(/expand/)).toEqual([]);
  expect(partsOf(0).map(({ props }) => props.children)).toEqual(['Parça 0 *', 'Parça 1 ', 'Parça 2 ']);
  expect(screen.getAllByTestId(/fee-info/)).toHaveLength(1);
});
