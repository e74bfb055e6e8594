import { act, fireEvent, render, renderHook, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';

import type { HotelDetailData } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { selectHotelDetail, selectHotelListData, setHotelDetailData, setHotelListData } from '@/core/store/hotel';
import { selectTourDetail, selectTourListData, setTourDetail, setTourListData } from '@/core/store/tour';
import { useGarbageCollector } from '@/core/store/use-garbage-collector';
import * as share from '@/platform/share';
import { renderScreen } from '@/testing/render-screen';

import { FiltSortMap, isFiltered } from './filt-sort-map';
import { ListFavoriteAndShare } from './list-favorite-and-share';
import { Pagination } from './pagination';

test.each([
  [undefined, false],
  [{ selectedFilters: [], selectedPrice: null, selectedScore: null }, false],
  [{ selectedFlags: [] }, false],
  [{ selectedScore: { min: 5, max: 10 } }, true],
  [{ selectedFilters: [{ id: 1, name: 'Havuz' }] }, true],
  [{ selectedCategories: [{ id: 3, name: 'Uçak' }] }, true],
])('a list with %j is filtered: %s', (list, is) => {
  expect(isFiltered(list)).toBe(is);
});

test.each([
  [1, 20, null],
  [1, 21, '1 / 2'],
  [2, 21, '2 / 2'],
])('page %d of %d rows', (currentPage, totalItems, text) => {
  render(
    <Pagination
      currentPage={currentPage}
      totalItems={totalItems}
      itemsPerPage={20}
      onPrevious={() => {}}
      onNext={() => {}}
      testID="list"
    />,
  );
  if (!text) return expect(screen.toJSON()).toBeNull();
  expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.getByTestId('list-previous-button').props.accessibilityState.disabled).toBe(currentPage === 1);
  expect(screen.getByTestId('list-next-button').props.accessibilityState.disabled).toBe(currentPage === 2);
});

test('no control without an identifier calls itself undefined', () => {
  renderScreen(() => (
    <>
      <FiltSortMap />
      <ListFavoriteAndShare id={1} />
      <Pagination currentPage={1} totalItems={40} itemsPerPage={20} onPrevious={() => {}} onNext={() => {}} />
    </>
  ));
  expect(screen.getAllByTestId(/-button$/)).toHaveLength(7);
  expect(screen.queryAllByTestId(/undefined/)).toEqual([]);
});

test.each(['kars-turu', '/kars-turu'])('the address of "%s" is shared without an empty step', async (b2cUrl) => {
  const shared = jest.spyOn(share, 'shareText').mockResolvedValue();
  renderScreen(() => <ListFavoriteAndShare id={1} b2cUrl={b2cUrl} testID="tour" />);
  fireEvent.press(screen.getByTestId('tour-share-button'));
  await act(async () => fireEvent.press(screen.getByTestId('tour-whatsapp-button')));
  expect(shared).toHaveBeenCalledWith(expect.stringMatching(/[^/]\/kars-turu$/));
});

test.each(['hotel', 'tour'] as const)('a %s screen drops the other kind', (kind) => {
  store.dispatch(setHotelListData({ currentPage: 1 }));
  store.dispatch(setHotelDetailData({ hotel: { id: 1 } as HotelDetailData['hotel'] }));
  store.dispatch(setTourListData({ currentPage: 1 }));
  store.dispatch(setTourDetail({ headerId: 1 }));
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  renderHook(() => useGarbageCollector(kind), { wrapper });
  const state = store.getState();
  const held = {
    hotel: [selectHotelListData(state), selectHotelDetail(state).hotel],
    tour: [selectTourListData(state), selectTourDetail(state).headerId],
  };
  expect(held[kind].every(Boolean)).toBe(true);
  expect(held[kind === 'hotel' ? 'tour' : 'hotel'].some(Boolean)).toBe(false);
});
