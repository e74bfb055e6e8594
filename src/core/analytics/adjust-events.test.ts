import { attribution } from '@/platform/attribution';

import { buildAdjustPayload, sendAdjustEvent } from './adjust-events';

const item = {
  ...{ item_id: '15', item_category3: 'Antalya', cm_item_total_people_count: 3, item_first_price: 1000 },
  ...{ item_list_id: 'own_id', item_list_name: 'own_name', cd_item_list_location: 'own_place' },
};
const hotelData = { ContractType: 5, handicap: { code: 'H1' }, hasFly: true, childAcceptance: undefined };
const ownList = { item_list_id: 'own_id', item_list_name: 'own_name', cd_item_list_location: 'own_place' };
const noList = { item_list_id: '', item_list_name: '', cd_item_list_location: '' };

test.each([
  ['login', {}, 'qa7rmz', { method: 'email', login_status: 'logged_in' }],
  ['sign_up', { method: 'Default' }, 'k3vnwx', { method: 'Default', sign_up_method: 'Default' }],
  ['search', { adults: 2 }, 'h1wkpe', { adults: '2', search_term: '', destination_type: '' }],
  ['otel_filtreleme', { category: 'Hotel' }, 'v6gmxs', { category: 'Hotel', filter_type: '', sorting_type: '' }],
  ['add_to_cart', { item, hotelData }, 'm2yshk', { ...ownList, stock_status: 'in_stock' }],
  [
    'view_item',
    { item, item_list_id: 'given', stock_status: 'out_of_stock' },
    'j6ruax',
    { ...ownList, item_list_id: 'given', stock_status: 'out_of_stock' },
  ],
  ['view_item_list', { firstItem: item, item_list_name: 'given' }, 'p9bqke', { ...noList, item_list_name: 'given' }],
  ['view_item_list', {}, 'p9bqke', { ...noList, stock_status: 'in_stock' }],
  ['add_shipping_info', { item }, 'z3kw9u', { sale_source: 'online', shipping_tier: '', item_id: '15' }],
  [
    'add_payment_info',
    { item, cart_type: 'Bonus' },
    'c8hv2g',
    { cart_type: 'Bonus', cart_instalment_amount: '0', item_id: '15' },
  ],
  [
    'purchase',
    { item, coupon: 'YAZ', tax: 4 },
    'r5nzja',
    { ...noList, coupon: 'YAZ', tax: '4', shipping: '0', transaction_id: '' },
  ],
])('%s', (name, data, token, params) => {
  const payload = buildAdjustPayload(name, data);
  expect(payload).toMatchObject({ token, currency: 'TRY', callbackParams: params });
  expect(payload?.partnerParams).toEqual(payload?.callbackParams);
});

test('an item goes out in 50 texts, completed from its hotel', () => {
  const params = buildAdjustPayload('select_item', { item, hotelData })!.callbackParams;
  expect(Object.keys(params)).toHaveLength(50);
  expect(Object.values(params).filter((value) => typeof value !== 'string')).toEqual([]);
  expect(params).toMatchObject({
    ...{ affiliation: 'App', item_brand: '', cd_item_city: 'Antalya', cd_item_first_price: '1000' },
    ...{ contractor_id: '5', cd_item_handicap: 'H1', cd_has_fly: 'true', cd_child_free: '' },
    cd_item_total_people_count: '3',
  });
});

test.each([
  [{ value: '0', transaction_id: 'R1' }, 0, 'R1'],
  [{ value: 1500.5, transactionId: 'R2' }, 1500.5, 'R2'],
  [{}, 0, undefined],
  [{ value: -1 }, undefined, undefined],
  [{ value: 'bedava' }, undefined, undefined],
])('a purchase of %j brings a revenue of %s', (data: { value?: string | number }, revenue, transactionId) => {
  const payload = buildAdjustPayload('purchase', data)!;
  expect([payload.revenue, payload.transactionId]).toEqual([revenue, transactionId]);
  expect(payload.callbackParams.value).toBe(String(data.value ?? ''));
});

test('an event without a token is not sent, and a failing service harms nobody', () => {
  const trackEvent = jest.spyOn(attribution, 'trackEvent').mockImplementation(() => {
    throw new Error('no service');
  });
  sendAdjustEvent('view_cart', { item });
  sendAdjustEvent('remove_from_cart', { item });
  expect(trackEvent).not.toHaveBeenCalled();
  sendAdjustEvent('login');
  expect(trackEvent).toHaveBeenCalledTimes(1);
});
