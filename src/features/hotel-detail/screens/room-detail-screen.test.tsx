/*
 * Runs the room page against the app's store and navigation state, covering booking, the way back
 * when the stay has changed, and what a price card shows. Each test starts from a reset store that
 * holds one hotel and one chosen transfer. `open` then renders the page with a single room and a
 * single price, of which a test changes just the fields it is about.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';

import { navigationRef } from '@/core/navigation/reference';
import type { RoomPrice } from '@/core/records/hotel-page';
import { store } from '@/core/store';
import { setHotelCustomersTemp, setHotelDetailData, setSelectedTransport } from '@/core/store/hotel';
import { openRoute, renderScreen, resetStore } from '@/testing/render-screen';

import { RoomDetailScreen } from './room-detail-screen';

const price: RoomPrice = {
  id: 9001,
  price: 10_000,
  adult: 2,
  discount: 15,
  quota: 4,
  action: 'reservation',
  cards: [{ type: 'loyalty', text: '2500', detail: '2500 puan' }],
};

const open = (change: Partial<RoomPrice> = {}, isPremium = false) =>
  renderScreen(RoomDetailScreen, {
    id: '501',
    name: 'Aile Odası',
    isPremium,
    reservationType: isPremium ? ('premium-hotel' as const) : ('package' as const),
    rooms: [{ id: 501, name: 'Aile Odası', prices: [{ ...price, ...change }] }],
  });

beforeEach(() => {
  jest.useFakeTimers();
  resetStore();
  store.dispatch(setHotelDetailData({ hotel: { id: 1001, name: 'Deniz Yıldızı Otel' } }));
  store.dispatch(setSelectedTransport({ type: 'departureTransfer', transport: { id: 1, price: 2000 } }));
});

// A package booking keeps the chosen transfer's 2000, while a premium booking sets the total back
// to 0.
test.each([
  [false, 'package', 2000],
  [true, 'premium-hotel', 0],
])('books a price once, after closing (premium: %s)', async (isPremium, type, transport) => {
  open({}, isPremium);
  // 10,000 for the room plus 2000 for the transfer; the premium page shows the same sum before
  // booking.
  expect(screen.getByText('12.000 TL')).toBeOnTheScreen();
  const button = screen.getByTestId('room-detail-reserve');
  // Both presses come before any timer runs, so the second one meets a page that is still closing.
  // A single HotelStack route above Below shows that it booked nothing more.
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
    await jest.runAllTimersAsync();
  });
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Below', 'HotelStack']);
  expect(openRoute().params).toEqual({
    screen: 'CheckoutCustomer',
    params: { type, hotelId: 1001, roomId: '501', priceId: '9001' },
  });
  expect(store.getState().hotel.selectedTransport.totalPrice).toBe(transport);
});

test('leads back to the hotel’s page when that shows another stay than it was priced for', async () => {
  const { customers } = store.getState().hotel;
  // Only the pending guests change. The committed ones, for which the price was given, stay as
  // they were, and that difference is what stops the booking.
  store.dispatch(setHotelCustomersTemp({ ...customers, adults: 3 }));
  open();
  await act(async () => void fireEvent.press(screen.getByTestId('room-detail-reserve')));
  expect([openRoute().name, store.getState().alert.msg]).toEqual(['Below', expect.stringContaining('"Güncelle"')]);
});

// A stopped sale swaps the total for a warning but keeps the button; a hidden price loses all
// three parts.
test.each<[string, Partial<RoomPrice>, { total: boolean; button: boolean; warning: boolean }]>([
  ['for sale', {}, { total: true, button: true, warning: false }],
  [
    'stopped',
    { handicap: { code: 'stop', detail: 'Satışa kapalıdır' } },
    { total: false, button: true, warning: true },
  ],
  ['not to be shown', { action: 'hideprice' }, { total: false, button: false, warning: false }],
])('a price that is %s', (_, change, shown) => {
  open(change);
  const isShown = (part: string) => screen.queryByTestId(`room-detail-${part}`) !== null;
  expect({ total: isShown('total'), button: isShown('reserve'), warning: isShown('warning') }).toEqual(shown);
});

// The number of nights comes from the store and is added only when the price names its own adults.
// Without them the card falls back to the searched guests' text, matched here as a whole, so
// without nights.
test('a price tells whom it is for, else whom was searched for, and keeps its points for the room list', () => {
  open();
  expect(screen.getByText('2 Yetişkin 5 Gece')).toBeOnTheScreen();
  expect(screen.queryByText('2500 puan')).toBeNull();
  screen.unmount();
  open({ adult: undefined });
  expect(screen.getByText('2 Yetişkin')).toBeOnTheScreen();
});
