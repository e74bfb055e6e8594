import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';

import { navigate } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { selectHotelDetail, setHotelDetailData } from '@/core/store/hotel';

import type { PlacedHotel } from '../../logic/map-hotels';

import { ResultsMap } from './results-map';

jest.mock('@/core/navigation/reference', () => ({ navigate: jest.fn() }));

const hotel = (id: number, showBookButton: boolean) =>
  ({ id, hotelName: `Otel ${id}`, latitude: 36 + id / 100, longitude: 30.7, showBookButton }) as PlacedHotel;

const press = (id: string) => fireEvent.press(screen.getByTestId(id));

beforeEach(() => {
  jest.useFakeTimers();
  render(
    <Provider store={store}>
      <SafeAreaInsetsContext value={{ top: 0, right: 0, bottom: 0, left: 0 }}>
        <ResultsMap hotels={[hotel(11, true), hotel(12, true), hotel(13, false)]} onClose={() => {}} />
      </SafeAreaInsetsContext>
    </Provider>,
  );
});

afterEach(() => jest.useRealTimers());

test('each card opens its own hotel, without what is left of the one before', () => {
  press('map-marker-1');
  for (const [place, id] of [
    [1, 12],
    [0, 11],
  ]) {
    store.dispatch(setHotelDetailData({ hotel: { id: 99 } }));
    press(`map-card-${place}`);
    expect(selectHotelDetail(store.getState())).toEqual({});
    expect(navigate).toHaveBeenLastCalledWith('HotelModal', {
      screen: 'HotelDetailScreen',
      params: { id, hotelName: `Otel ${id}`, fromList: true },
    });
  }
});

test('a hotel that can not be booked is rung up about', () => {
  press('map-marker-2');
  press('map-card-2-call-me-button');
  expect(navigate).toHaveBeenLastCalledWith('HotelModal', {
    screen: 'CallMeModalScreen',
    params: {
      context: expect.objectContaining({
        hotelName: 'Otel 13',
        hideTopic: true,
        modalTitle: 'Bu otel için sizi arayalım',
      }),
    },
  });
});

describe('the strip', () => {
  const scroll = (pages: number) => {
    const strip = screen.getByTestId('map-cards-scroll');
    const x = strip.props.style.width * pages;
    fireEvent.scroll(strip, { nativeEvent: { contentOffset: { x, y: 0 } } });
  };
  const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  /** Only the chosen marker puts the cards away. */
  const isChosen = (place: number) => {
    press(`map-marker-${place}`);
    return screen.queryByTestId('map-cards-scroll') === null;
  };

  beforeEach(() => press('map-marker-0'));

  test('chooses the nearest card once a swipe rests', () => {
    scroll(2);
    scroll(1.2);
    wait(200);
    expect(isChosen(1)).toBe(true);
  });

  test('follows a marker that is pressed while a swipe still runs', () => {
    scroll(0.4);
    press('map-marker-1');
    scroll(2);
    wait(200);
    expect(isChosen(1)).toBe(true);
  });
});
