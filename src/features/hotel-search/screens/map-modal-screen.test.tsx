/*
 * Tests the map screen with three hotels in the store, the last of which can't be booked. Markers
 * and cards are pressed, then the open route or the chosen marker is checked. Fake timers let the
 * tests of the strip decide when a swipe has come to rest.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import type { HotelListItem } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { selectHotelDetail, setHotelDetailData, setHotelListData } from '@/core/store/hotel';
import { openRoute, press, renderScreen, resetStore } from '@/testing/render-screen';

import { MapModalScreen } from './map-modal-screen';

/**
 * The latitude follows the id, so each hotel gets a place of its own: 11 lies at 36.11 and 13 at
 * 36.13.
 */
const hotel = (id: number, showBookButton: boolean): HotelListItem => ({
  id,
  hotelName: `Otel ${id}`,
  latitude: 36 + id / 100,
  longitude: 30.7,
  showBookButton,
});

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  // The list has to be in the store before the screen is rendered, since the screen takes its
  // hotels from there.
  store.dispatch(
    setHotelListData({ data: [hotel(11, true), hotel(12, true), hotel(13, false)], searchTrigger: false }),
  );
  renderScreen(MapModalScreen);
});

afterEach(() => jest.useRealTimers());

test.each([
  [1, 12],
  [0, 11],
])('card %i opens its own hotel, without what is left of the one before', async (index, id) => {
  // Detail left by another hotel. Opening a card must empty it.
  store.dispatch(setHotelDetailData({ hotel: { id: 99 } }));
  await press(`map-marker-${index}`);
  await press(`map-card-${index}`);
  expect(selectHotelDetail(store.getState())).toEqual({});
  expect(openRoute()).toEqual({
    name: 'HotelModal',
    params: { screen: 'HotelDetailScreen', params: { id, hotelName: `Otel ${id}`, fromList: true } },
  });
});

test('a hotel that can not be booked is rung up about', async () => {
  await press('map-marker-2');
  await press('map-card-2-call-me-button');
  expect(openRoute()).toMatchObject({
    params: {
      screen: 'CallMeModalScreen',
      params: { context: { hotelName: 'Otel 13', hideTopic: true, modalTitle: 'Bu otel için sizi arayalım' } },
    },
  });
});

describe('the strip', () => {
  const scroll = (pages: number) => {
    const strip = screen.getByTestId('map-cards-scroll');
    const x = strip.props.style.width * pages;
    fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x, y: 0 } } });
  };
  const rest = () => act(() => jest.advanceTimersByTime(200));
  /** Only a press on the chosen marker hides the cards. */
  const isChosen = async (index: number) => {
    // The check presses the marker itself and so changes the choice. It belongs at the end of a
    // test.
    await press(`map-marker-${index}`);
    return screen.queryByTestId('map-cards-scroll') === null;
  };

  beforeEach(() => press('map-marker-0'));

  test('chooses the nearest card once a swipe rests', async () => {
    scroll(2);
    // Replaces the first offset before the wait is over: 1.2 pages are nearest to card 1, while 2
    // would have chosen card 2.
    scroll(1.2);
    rest();
    expect(await isChosen(1)).toBe(true);
  });

  test('stays where it was when a hotel covers it before it rests', async () => {
    const strip = screen.getByTestId('map-cards-scroll');
    let isCovered = false;
    const contentOffset = {
      y: 0,
      // Reads 0 once the strip is covered. A screen that looked at the offset only after the wait
      // would choose card 0 instead of 2.
      get x() {
        return isCovered ? 0 : 2 * strip.props.style.width;
      },
    };
    fireEvent.scroll(strip, { nativeEvent: { contentOffset } });
    isCovered = true;
    rest();
    expect(await isChosen(2)).toBe(true);
  });

  test('follows a marker that is pressed while a swipe still runs', async () => {
    scroll(0.4);
    await press('map-marker-1');
    // This offset points to card 2, but it comes after the press, so marker 1 must stay chosen.
    scroll(2);
    rest();
    expect(await isChosen(1)).toBe(true);
  });
});
