/*
 * Puts sort orders into the hotel and tour lists, opens the sort screen for one of them and checks
 * the marked option, or the store after applying.
 */
import { screen } from '@testing-library/react-native';

import type { SelectedSorting } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { setHotelListData } from '@/core/store/hotel';
import { setTourListData } from '@/core/store/tour';
import { press, renderScreen } from '@/testing/render-screen';

import { SortScreen } from './sort-screen';

const byScore: SelectedSorting = { sortColumn: 'Score', sortOrder: 'Desc' };
/**
 * Page 4 and a trigger of false differ from what applying leaves behind, so a change in either
 * list shows.
 */
const untouched = { selectedSorting: byScore, currentPage: 4, searchTrigger: false };

/**
 * Fills both lists, but gives the order under test only to the one being opened.
 */
function openFor(tour: boolean, selectedSorting: SelectedSorting | null) {
  store.dispatch(setHotelListData(tour ? untouched : { ...untouched, selectedSorting }));
  store.dispatch(setTourListData(tour ? { ...untouched, selectedSorting } : untouched));
  renderScreen(SortScreen, { tour });
}

const lists = () => {
  const { hotel, tour } = store.getState();
  return { hotel: hotel.hotelListData, tour: tour.tourListData };
};

// The last case pairs a known column with a direction that no option has for it, so it falls back
// to option 1.
test.each<[string, SelectedSorting | null, number]>([
  ['no order', null, 1],
  ['a falling price', { sortColumn: 'Price', sortOrder: 'Desc' }, 3],
  ['a discount', { sortColumn: 'Discountratio', sortOrder: 'Desc' }, 4],
  ['an order that is none of ours', { sortColumn: 'Discountratio', sortOrder: 'Asc' }, 1],
])('opens with %s', (_, sorting, option) => {
  openFor(false, sorting);
  expect(screen.getByRole('radio', { checked: true }).props.testID).toBe(`sort-option-${option}`);
});

test.each([
  [false, 'hotel', 'tour'],
  [true, 'tour', 'hotel'],
] as const)('changes only the list it was opened for (tour: %s)', async (tour, own, other) => {
  openFor(tour, null);
  await press('sort-option-2');
  // Choosing alone starts no search; that waits for the button.
  expect(lists()[own]?.searchTrigger).toBe(false);
  await press('sort-apply-button');
  const selectedSorting = { sortColumn: 'Price', sortOrder: 'Asc' };
  expect(lists()[own]).toMatchObject({ selectedSorting, currentPage: 1, searchTrigger: true });
  expect(lists()[other]).toEqual(untouched);
});

test('the first option leaves the order to the server', async () => {
  // Begins with a real order, so the null at the end must come from applying.
  openFor(false, byScore);
  await press('sort-option-1');
  await press('sort-apply-button');
  expect(lists().hotel?.selectedSorting).toBeNull();
});
