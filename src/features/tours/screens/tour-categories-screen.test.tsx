/*
 * Checks how the category screen deals with answers from the service and with a picked tile. Each
 * case replaces the service call, opens the screen through a shared helper and then looks at the
 * dialog, the store and the open route.
 */
import { act, screen } from '@testing-library/react-native';

import { TourAPI } from '@/core/services/tour-api';
import { store } from '@/core/store';
import { setTourListData } from '@/core/store/tour';
import { showDialog } from '@/platform/dialog';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { TourCategoriesScreen } from './tour-categories-screen';

// Jest lifts this call above the imports, so the screen gets the mocked dialog too.
jest.mock('@/platform/dialog', () => ({ showDialog: jest.fn() }));

const load = jest.spyOn(TourAPI, 'getTourCategories');
/**
 * Wraps the titles in the nesting of a real answer; without titles it gives a page whose category
 * list is empty.
 */
const pageOf = (...titles: string[]) => ({
  original: { components: [{ TourCategory: titles.map((title) => ({ title, url: `/${title}` })) }] },
});

/**
 * The empty act lets the promise of the mocked call settle and the screen render before anything
 * is checked.
 */
async function open(fromList = false) {
  renderScreen(TourCategoriesScreen, { url: '/kultur', title: 'Kültür Turları', fromList });
  await act(async () => {});
}

beforeEach(() => {
  resetStore();
});

// Empty answers inform and leave the screen, while a failure reports an error and stays on it.
test.each([
  ['without categories', () => Promise.resolve(pageOf()), 'Bilgi', 'Below'],
  ['without components', () => Promise.resolve({}), 'Bilgi', 'Below'],
  ['that fails', () => Promise.reject(new Error()), 'Hata', 'Screen'],
])('an answer %s', async (_, answer, title, route) => {
  load.mockImplementation(answer);
  await open();
  // Comparing the whole list of calls also rules out a second dialog.
  expect(jest.mocked(showDialog).mock.calls).toEqual([[title, expect.any(String)]]);
  expect(openRoute().name).toBe(route);
});

test('a tile picked above a result list waits there for the next search', async () => {
  load.mockResolvedValue(pageOf('gap', 'ege'));
  // The same object is expected again at the end, which shows that picking a tile didn't touch the
  // results or start a search.
  const list = { data: [{ headerId: 1 }], searchTrigger: false };
  store.dispatch(setTourListData(list));
  await open(true);
  expect(screen.getAllByTestId(/^tour-category-tile-/)).toHaveLength(2);
  await press('tour-category-tile-1');
  // Tile 1 is the second title, "ege"; it must land in the Temp term only.
  expect(store.getState().tour).toMatchObject({
    searchTerm: { id: '' },
    searchTermTemp: { type: 'TourCategory', label: 'ege', url: '/ege' },
    tourListData: list,
  });
  expect(openRoute().name).toBe('Below');
});
