import { settings } from '@/core/settings';
import { sendRequest } from '@/platform/http';
import { storage } from '@/platform/storage';

import {
  buildHardalMeta,
  buildHardalPayload,
  buildHardalViewItemData,
  calcAdditionalFee,
  mapToHardalData,
  safeNumber,
  sendHardalEvent,
} from './hardal';
import { checkAndSendHardalAppUpdate, sendHardalFirstOpen } from './hardal-life-cycle';

jest.mock('@/platform/http', () => ({ sendRequest: jest.fn() }));

const sent = jest.mocked(sendRequest);
const bodies = () => sent.mock.calls.map(([, request]) => JSON.parse(String(request?.body)).payload);

beforeEach(() => {
  sent.mockReset().mockResolvedValue({ ok: false, status: 500, text: '' });
});

test('one event is one post in the shape of the endpoint', async () => {
  await sendHardalEvent('filterApply', { affiliation: 'App', filter_type: undefined, results_after: 0 }, { url: '/x' });
  const [address, request] = sent.mock.lastCall!;
  expect(address).toBe(settings.HARDAL_ENDPOINT);
  expect(request).toMatchObject({ method: 'POST', headers: { 'Content-Type': 'application/json' } });
  expect(JSON.parse(String(request?.body))).toEqual({
    type: 'event',
    payload: {
      website: settings.HARDAL_WEBSITE_ID,
      name: 'filter_apply',
      url: '/x',
      title: 'filterApply',
      device_type: 'mobile',
      platform: 'android',
      language: 'tr-TR',
      data: { content_type: 'travel', business_vertical: 'travel', affiliation: 'App', results_after: 0 },
    },
  });
});

test('an endpoint that hangs is given up after 2500 ms, without a failure', async () => {
  jest.useFakeTimers();
  let signal: AbortSignal | null | undefined;
  sent.mockImplementation((_, request) => {
    signal = request.signal;
    return new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(new Error('aborted'))));
  });
  const sending = sendHardalEvent('login');
  jest.advanceTimersByTime(2499);
  expect(signal?.aborted).toBe(false);
  jest.advanceTimersByTime(1);
  expect(signal?.aborted).toBe(true);
  await sending;
  expect(jest.getTimerCount()).toBe(0);
  jest.useRealTimers();
});

test.each([
  ['view_item', undefined, 'Oteli İncele'],
  ['newsletter', undefined, 'newsletter'],
  ['view_promotion', { promotion_name: ' Yaz ' }, 'Yaz'],
  ['select_promotion', { promotion_name: ' Yaz ' }, 'Yaz seçimi'],
  ['select_promotion', { promotion_name: ' ' }, 'Promosyon Seçimi'],
  ['login', { name: 'Yaz' }, 'Giriş Yap'],
])('%s with %j is titled "%s"', (name, params, title) => {
  const meta = buildHardalMeta(name, params);
  expect(meta).toMatchObject({ title, url: '' });
  expect(buildHardalPayload(name, params, meta).payload.title).toBe(title);
});

describe('a hotel event', () => {
  const context = {
    listId: 'search_list',
    adults: 2,
    children: 1,
    nights: 5,
    checkin: '2030-07-01',
    checkout: '2030-07-06',
  };
  const item = {
    ...{ item_id: '15', item_list_id: 'own', price: 900, item_category3: 'Antalya', item_category4: 'Kemer' },
    ...{ cd_item_checkin_date: '2030-08-01', cd_item_room_type: 'Her Şey Dahil  Suit' },
  };

  test('takes the first given value, also an empty one, and nothing beyond its shape', () => {
    expect(mapToHardalData('purchase', { item_list_id: '', coupon: 'YAZ', items: [item] }, context)).toEqual({
      ...{ item_list_id: '', item_list_name: '', cd_item_list_location: '', id: '15', quantity: 1, value: 900 },
      ...{ currency: 'TRY', destination: 'Antalya', check_in_date: '2030-08-01', check_out_date: '2030-07-06' },
      ...{ adults: 2, children: 1, rooms: 1, nights: 5, items: [item] },
    });
    expect(mapToHardalData('view_cart', undefined, context)).toMatchObject({
      ...{ item_list_id: 'search_list', id: '', value: 0, check_in_date: '2030-07-01', items: [] },
    });
  });

  test('of a viewed hotel adds its details', () => {
    const detailsOf = (...items: object[]) => buildHardalViewItemData({ items }, context).hotel_details;
    expect(detailsOf(item)).toEqual({ address: 'Kemer, Antalya', room_type: 'Her Şey Dahil  Suit' });
    expect(detailsOf({ item_category3: 'Antalya' })).toEqual({ address: 'Antalya', room_type: '' });
    expect(detailsOf()).toEqual({ address: '', room_type: '' });
  });
});

test.each([
  [' 12.5 ', 12.5],
  ['', 0],
  [null, 0],
  [true, 1],
  [undefined, 7],
  ['12 TL', 7],
  [Infinity, 7],
  [[3], 7],
])('%j is the number %s', (value, number) => expect(safeNumber(value, 7)).toBe(number));

test('a fee is never negative', () => {
  expect([calcAdditionalFee('1100', 1000), calcAdditionalFee(900, 1000)]).toEqual([100, 0]);
});

test('an installation and an update are told once', async () => {
  await sendHardalFirstOpen();
  await sendHardalFirstOpen();
  await checkAndSendHardalAppUpdate();
  expect(bodies()).toMatchObject([{ name: 'first_open', data: { install_source: 'Unknown' } }]);

  await storage.setItem('hardal:app:version', '5.2.0');
  await checkAndSendHardalAppUpdate();
  await checkAndSendHardalAppUpdate();
  expect(bodies().slice(1)).toMatchObject([
    { name: 'app_update', data: { previous_app_version: '5.2.0', new_app_version: '5.3.1', update_type: 'automatic' } },
  ]);
});
