/*
 * Runs the analytics functions through the hook and looks at what reaches each outlet. The
 * platform services note their calls in globalThis.platformCalls, which callsOf filters by name,
 * while requests and the watcher socket are Jest mocks. The tests share one store that beforeEach
 * doesn't reset, so state left by one test can change the events of the next.
 */
import { renderHook } from '@testing-library/react-native';

import { clearTracesOnSignOut } from '@/core/services/clear-on-sign-out';
import { store } from '@/core/store';
import { setLogin, setLogout } from '@/core/store/account';
import { setAppWatcher, type WatcherSocket } from '@/core/store/app-watcher';
import { removeHotelListData, setHotelListData } from '@/core/store/hotel';
import type { PaymentMethodState } from '@/core/store/payment-methods';
import * as reservation from '@/core/store/reservation';
import { attribution } from '@/platform/attribution';
import { sendRequest } from '@/platform/http';
import type { HttpAnswer } from '@/platform/http/types';
import { productAnalytics } from '@/platform/product-analytics';

import { useAnalytics } from './use-analytics';

// Jest lifts this call above the imports, so the code under test gets the mock, too.
jest.mock('@/platform/http', () => ({ sendRequest: jest.fn() }));

const noAnswer: HttpAnswer = { ok: true, status: 204, text: '' };
const { dispatch, getState } = store;
const analytics = renderHook(useAnalytics).result.current;
/**
 * This hotel is in no list row, so its events take the path of the open page, with index 0.
 */
const page = { hotel: { id: 7, webId: 70, name: 'Deniz', quota: 2 } };
const room = { name: 'Suit', prices: [{ price: 900, posterPrice: 1000 }] };
const lastRoom = { name: 'Suit', prices: [{ price: 900, posterPrice: 1000, quota: 1 }] };

class Socket {
  connected = true;
  emit = jest.fn();
}
const socket = new Socket();

/** Details of the calls to a service. */
const callsOf = (call: string) =>
  (globalThis.platformCalls ?? []).filter((entry) => entry.call === call).map(({ details }) => details);

const signIn = () => dispatch(setLogin({ user: getState().account.user, userFavs: [] }));
/**
 * A timer runs after the promise callbacks that are already waiting, so short chains of calls are
 * done by then.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve));

beforeEach(() => {
  // logEvent reads this flag at each call and leaves the watcher out without it.
  process.env.EXPO_PUBLIC_DEV_TOOLS_ENABLED = 'true';
  globalThis.platformCalls = [];
  jest.mocked(sendRequest).mockReset().mockResolvedValue(noAnswer);
  dispatch(setAppWatcher({ socket: socket as unknown as WatcherSocket, registeredApp: true }));
});
// Puts the spied service methods back, so that a broken outlet doesn't reach the next test.
afterEach(() => jest.restoreAllMocks());

describe('an event', () => {
  const reached = async (report: () => Promise<void>) => {
    const order: string[] = [];
    const note = (outlet: string) => () => void order.push(outlet);
    // Product analytics notes itself only after a timer, so it can stand first only if logEvent
    // waits for it before calling the others.
    jest.spyOn(productAnalytics, 'logEvent').mockImplementation(async () => {
      await settle();
      order.push('analytics');
    });
    jest.mocked(sendRequest).mockImplementation(async () => {
      order.push('tracking');
      return noAnswer;
    });
    socket.emit.mockImplementation(note('watcher'));
    jest.spyOn(attribution, 'trackEvent').mockImplementation(note('attribution'));
    await report();
    return order;
  };

  // view_cart is expected to leave attribution out, and logEvent itself keeps otel_filtreleme from
  // the tracking request.
  test.each([
    ['add_to_cart', () => analytics.logAddToCart(room, page), ['analytics', 'tracking', 'watcher', 'attribution']],
    ['view_cart', () => analytics.logViewCart(room, page), ['analytics', 'tracking', 'watcher']],
    ['login', () => analytics.logLogin({ method: 'Default' }), ['analytics', 'tracking', 'watcher', 'attribution']],
    ['otel_filtreleme', () => analytics.logEvent('otel_filtreleme', { Label: '6-8' }), ['analytics', 'watcher']],
  ])('%s reaches its outlets in their order', async (_, report, outlets) => {
    expect(await reached(report)).toEqual(outlets);
  });

  test('passes a broken outlet by, and does not wait for a hanging one', async () => {
    const fail = () => {
      throw new Error('broken');
    };
    jest.spyOn(productAnalytics, 'logEvent').mockImplementation(fail);
    // The promise runs its executor at once, which puts the real resolver here; the request then
    // hangs until the test answers it.
    let answer = (_: HttpAnswer) => {};
    jest.mocked(sendRequest).mockReturnValue(new Promise((resolve) => (answer = resolve)));
    socket.emit.mockImplementation(fail);
    // Would never return if logEvent waited for the request.
    await analytics.logAddToCart(room, page);
    expect(sendRequest).toHaveBeenCalledTimes(1);
    expect(socket.emit).toHaveBeenCalledWith('apiData', { eventName: 'add_to_cart', params: expect.anything() });
    expect(callsOf('trackEvent')).toHaveLength(1);
    answer(noAnswer);
  });
});

describe('a room on its way to the paid reservation', () => {
  // view_item takes the hotel's quota first, here 2, and else that of the first price: room has
  // none, lastRoom has 1. A checkout keeps the room's price 900 as its value, with 950 - 900 = 50
  // as the fee, while the later steps send the total itself. The payment type "x" is meant for the
  // attribution service, so product analytics gets an empty text.
  test.each([
    ['view_item', () => analytics.logViewItem(room, page), { value: 900, cd_stock_status: 'in_stock' }],
    ['view_item', () => analytics.logViewItem(room, { hotel: { id: 8 } }), { cd_stock_status: 'out_of_stock' }],
    ['view_item', () => analytics.logViewItem(lastRoom, { hotel: { id: 8 } }), { cd_stock_status: 'in_stock' }],
    ['begin_checkout', () => analytics.logBeginCheckout(room, 950, page), { value: 900, additional_service_fee: 50 }],
    [
      'add_shipping_info',
      () => analytics.logAddShippingInfo(room, 950, page),
      { value: 950, additional_service_fee: 50 },
    ],
    ['add_payment_info', () => analytics.logAddPaymentInfo(room, 800, 'x', page), { value: 800, payment_type: '' }],
  ])('%s', async (name, report, params) => {
    await report();
    // The meal type is missing, so its fallback stands before the room name, with two spaces
    // between them.
    const item = { item_name: expect.any(String), price: 900, discount: 100, cd_item_room_type: 'no_info  Suit' };
    expect(callsOf('logEvent')).toMatchObject([{ name, params: { currency: 'TRY', ...params, items: [item] } }]);
  });

  test('a purchase tells how it was paid, although the reservation is cleared at once', async () => {
    const { priceSummary } = getState().reservation;
    const discount = { id: 1, name: 'İndirim', amount: 2, canRemove: false };
    // The discount amount is 100 + 50 = 150, and the rate is the number of discounts, 2.
    const discounts = [100, 50].map((localAmount) => ({ ...discount, localAmount }));
    dispatch(reservation.setReservationPriceSummary({ ...priceSummary, discounts }));
    dispatch(reservation.setSelectedPaymentOption({ paymentOption: 'Loan' } as unknown as PaymentMethodState));
    // Not awaited yet: the reservation is cleared while the event is on its way, so its details
    // must have been read before the first wait.
    const purchase = analytics.logPurchase(room, '1100', 'R1', page);
    dispatch(reservation.clearReservationState());
    await purchase;

    // The text "1100" becomes a number, and 1100 - 900 leaves a fee of 200. The list id is empty
    // because the open page is reported and no origin is stored.
    expect(callsOf('logEvent')).toMatchObject([
      { params: { transaction_id: 'R1', value: 1100, additional_service_fee: 200, coupon: '', item_list_id: '' } },
    ]);
    const paid = { payment_type: 'Tatil Kredisi', cart_discount_amount: '150', cart_discount_rate: '2' };
    expect(callsOf('trackEvent')).toMatchObject([{ revenue: 1100, transactionId: 'R1', callbackParams: paid }]);
  });
});

describe('a hotel in a list', () => {
  const hotel = { webId: 1, hotelName: 'Otel', price: 500, posterPrice: 600, quota: 1, pageName: 'Antalya' };

  test('has no price on the home page', async () => {
    // The first entry has no hotel and is dropped; the third has no index and takes its position
    // 2.
    const entries = [{ index: 4 }, { item: hotel, index: 5 }, { item: hotel }];
    await analytics.logViewItemList(entries, 'homepage', 'Fırsatlar', 'firsatlar');
    await analytics.logViewItemList(entries);
    await analytics.logViewItemList([]);
    expect(callsOf('logEvent')).toMatchObject([
      {
        params: {
          ...{ item_list_id: 'firsatlar', item_list_name: 'Fırsatlar', cd_item_list_location: 'homepage' },
          ...{ price_availability: false, cd_stock_status: 'in_stock' },
          items: [{ index: 5, price: 0, item_first_price: 0 }, { index: 2 }],
        },
      },
      { params: { item_list_id: 'search_list', price_availability: true, items: [{ price: 500 }, { price: 500 }] } },
    ]);
  });

  test('is chosen by its row, or from a home list, which has no places', async () => {
    // No list is in the store yet, so this sends nothing, and only the two later choices are
    // expected.
    await analytics.logHotelSelectItem(1);
    dispatch(
      setHotelListData({
        data: [
          { ...hotel, id: 1 },
          { ...hotel, id: 2, webId: 2 },
        ],
      }),
    );
    await analytics.logHotelSelectItem(1);
    await analytics.logHomepageHotelSelectItem(hotel, 6, 'Fırsatlar', 'firsatlar', 'homepage');
    // With rows left in the store, the next test's events without a hotel would take the row at
    // the stored index.
    dispatch(removeHotelListData());
    expect(callsOf('logEvent')).toMatchObject([
      { params: { content_type: 'Otel', item_list_name: 'Antalya', items: [{ item_id: '2', index: 1 }] } },
      { params: { clicked_text: 'Oteli İncele', item_list_id: 'firsatlar', items: [{ item_id: '1', index: 0 }] } },
    ]);
  });
});

test('an empty hotel record breaks nothing', async () => {
  await analytics.logAddToCart(room, {});
  await analytics.logPurchase(undefined, undefined, 'R1', {});
  expect(callsOf('logEvent')).toEqual([]);
  // These two build their items without looking for a source, so they report even an empty record.
  await analytics.logAddToWishlist({});
  await analytics.logHomepageHotelSelectItem({}, 0, '', '', '');
  expect(callsOf('logEvent')).toHaveLength(2);
});

test('a banner is told by its place from 1', async () => {
  await analytics.logViewPromotion({
    name: 'Yaz',
    id: 3,
    locationId: 'homepage',
    image: 'https://x/yaz.png',
    index: 0,
  });
  const params = { promotion_name: 'Yaz', promotion_id: '3', creative_slot: '1', creative_name: 'https://x/yaz.png' };
  expect(callsOf('logEvent')).toMatchObject([{ name: 'view_promotion', params }]);
});

test('security storage needs every consent', async () => {
  await analytics.setConsent(true);
  // One refusal is enough: the other two consents are given, yet security storage is denied. In
  // the call before, the omitted ones count as given.
  await analytics.setConsent(false, true, true);
  const ads = (given: boolean) => ({ ad_storage: given, ad_user_data: given, ad_personalization: given });
  const others = { analytics_storage: true, functionality_storage: true, personalization_storage: true };
  expect(callsOf('setConsent')).toEqual([
    { ...ads(true), ...others, security_storage: true },
    { ...ads(false), ...others, security_storage: false },
  ]);
});

describe('the member behind the events', () => {
  // A property that was set twice shows its last value, since later pairs replace earlier ones.
  const properties = () =>
    Object.fromEntries((callsOf('setUserProperty') as { name: string; value: string }[]).map((p) => [p.name, p.value]));
  const email = '973dfe463ec85785f5f95af5ba3906eedb2d931c24e69824a89ea65dba4e813b';
  const phone = 'cb4b87f7337ade69f2cef1e8bdfc1ebc';

  test('is known by digests only', async () => {
    await analytics.logUserEmail(' Test@Example.com ', '+90 (532) 111 22 33', true, 250);
    expect(callsOf('setUserId')).toEqual([{ id: email }]);
    expect(properties()).toEqual({
      hashed_email: email.slice(0, 32),
      hashed_phone_number: phone,
      zv_club: 'true',
      zv_puan: '250',
      cd_user_login_status: 'logged_in',
    });
    expect(callsOf('setExternalDeviceId')).toEqual([{ id: email.slice(0, 32) }]);
    // Overwrites the values of the call above, so a member without phone and points doesn't keep
    // the former ones.
    await analytics.logUserEmail(undefined, undefined, false);
    expect(properties()).toMatchObject({ hashed_phone_number: '', zv_puan: '' });
  });

  test('is a guest again after any sign-out', async () => {
    const stop = clearTracesOnSignOut();
    signIn();
    await settle();
    // Signing in must not clear anything by itself.
    expect(callsOf('setUserId')).toEqual([]);
    dispatch(setLogout());
    // dispatch doesn't wait for the clearing calls, so they need a turn to finish before they are
    // checked.
    await settle();
    stop();
    expect(callsOf('setUserId')).toEqual([{ id: ' ' }]);
    expect(properties()).toEqual({
      ...{ hashed_email: ' ', hashed_phone_number: ' ', zv_club: ' ', zv_puan: ' ', cd_user_login_status: 'guest' },
    });
    expect(callsOf('setDefaultParameters')).toEqual([{ cd_user_login_status: 'guest' }]);
    expect(callsOf('setExternalDeviceId')).toEqual([{ id: ' ' }]);
  });
});
