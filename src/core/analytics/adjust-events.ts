import { devLog } from '@/core/helpers/dev-log';
import type { HotelRecord } from '@/core/records/hotel-search';
import { attribution } from '@/platform/attribution';
import type { AttributionEvent } from '@/platform/attribution/types';

import { safeNumber } from './hardal';

/** Tokens of the attribution service, one for each event. An event without a token is never sent. */
export const ADJUST_EVENT_TOKENS = {
  login: 'qa7rmz',
  sign_up: 'k3vnwx',
  view_item_list: 'p9bqke',
  select_item: 'w4zcto',
  view_item: 'j6ruax',
  add_to_cart: 'm2yshk',
  view_cart: '',
  begin_checkout: 'x7fqcr',
  add_shipping_info: 'z3kw9u',
  add_payment_info: 'c8hv2g',
  purchase: 'r5nzja',
  search: 'h1wkpe',
  otel_filtreleme: 'v6gmxs',
} as const;

export type AdjustEventName = keyof typeof ADJUST_EVENT_TOKENS;

type Params = Record<string, unknown>;

export interface AdjustEventData {
  item?: Params;
  hotelData?: HotelRecord;
  firstItem?: Params;
  firstItemHotelData?: HotelRecord;
  [key: string]: unknown;
}

const text = (value: unknown) => (value == null ? '' : String(value));

const texts = (values: Params) => Object.fromEntries(Object.entries(values).map(([key, value]) => [key, text(value)]));

/** A flag as the hotel record has it: "true", a record's code, or its own text. */
function flagText(flag: unknown) {
  return flag && typeof flag === 'object' ? text((flag as { code?: unknown }).code ?? flag) : text(flag);
}

const listKeys = ['item_list_id', 'item_list_name', 'cd_item_list_location'];

const copied = (from: Params, keys: string[]) => Object.fromEntries(keys.map((key) => [key, from[key]]));
const given = (values: Params) => Object.fromEntries(Object.entries(values).filter(([, value]) => value != null));

/** Keys that every item is sent with, empty or not. */
const itemKeys = [
  ...['item_id', 'item_name', 'affiliation', 'coupon', 'discount', 'index', 'item_brand'],
  ...['item_category', 'item_category2', 'item_category3', 'item_category4', 'item_category5'],
  ...['item_list_id', 'item_list_name', 'stock_status', 'item_variant', 'cd_item_list_location'],
  ...['price', 'currency', 'cd_item_room_type', 'contractor_id', 'cd_item_list_filter', 'cd_item_premium'],
  ...['cd_item_checkin_date', 'cd_item_checkout_date', 'cd_item_hotel_score', 'cd_item_pet_friendly'],
  ...['cd_item_near_to_city_center', 'cd_item_is_seaside', 'cd_item_has_blue_flag', 'cd_item_has_aquapark'],
  ...['cd_item_hotel_concept', 'cd_item_city', 'cd_item_region', 'cd_item_disabled_friendly'],
  ...['cd_item_is_conservative_hotel', 'cd_item_is_honeymoon_hotel', 'cm_item_discount_rate'],
  ...['cd_item_days_till_vacation', 'cd_item_total_people_count', 'cd_item_handicap', 'cd_child_free', 'cd_has_fly'],
  ...['cd_weekend_contains', 'cm_total_reservation_day', 'cm_total_customer', 'cm_adult_number'],
  ...['cm_children_number', 'cd_item_sorting_type', 'cd_item_first_price'],
];

/** Parameters of an item. Those of the context (the list, the stock, a coupon) take precedence. */
export function buildAdjustItemParams(item: Params | undefined, context: Params, hotel?: HotelRecord) {
  const stock_status = context.stock_status ?? 'in_stock';
  if (!item) return texts({ ...copied(context, listKeys), stock_status });

  const itemOrHotel = (key: string, name: keyof HotelRecord) =>
    text(item[key] ?? item[name]) || flagText(hotel?.[name]);
  return texts({
    ...copied(item, itemKeys),
    affiliation: item.affiliation ?? 'App',
    currency: 'TRY',
    contractor_id: hotel?.contractType ?? hotel?.ContractType,
    cd_item_city: item.item_category3,
    cd_item_disabled_friendly: itemOrHotel('cd_item_disabled_friendly', 'disabledFriendly'),
    cd_item_is_honeymoon_hotel: itemOrHotel('cd_item_is_honeymoon_hotel', 'isHoneymoonHotel'),
    cd_item_total_people_count: item.cm_item_total_people_count,
    cd_item_handicap: itemOrHotel('cd_item_handicap', 'handicap'),
    cd_child_free: itemOrHotel('cd_child_free', 'childAcceptance'),
    cd_has_fly: itemOrHotel('cd_has_fly', 'hasFly'),
    cd_item_sorting_type: item.cd_item_list_filter,
    cd_item_first_price: item.item_first_price,
    ...given(context),
    stock_status,
  });
}

function itemParams({ item, hotelData, stock_status, ...data }: AdjustEventData) {
  return buildAdjustItemParams(item, { ...copied(data, listKeys), stock_status }, hotelData);
}

/** Uses the event's own list, even an empty one. */
const strictList = (data: AdjustEventData) => texts(copied(data, listKeys));

/** The given keys with their fallbacks; '' where the table names none. */
const withDefaults = (data: AdjustEventData, defaults: Record<string, string>) =>
  Object.fromEntries(Object.entries(defaults).map(([key, fallback]) => [key, text(data[key] ?? fallback)]));

const cardKeys = { payment_type: '', cart_type: '', cart_bank_info: '', cart_instalment_amount: '0' };

const rules: Record<AdjustEventName, (data: AdjustEventData) => Record<string, string>> = {
  login: (data) => ({ ...withDefaults(data, { method: 'email' }), login_status: 'logged_in' }),
  sign_up: (data) => {
    const method = text(data.method ?? 'email');
    return { method, sign_up_method: method };
  },
  view_item_list: ({ firstItem, firstItemHotelData, hotelData, stock_status, ...data }) =>
    buildAdjustItemParams(firstItem, { ...strictList(data), stock_status }, firstItemHotelData ?? hotelData),
  select_item: itemParams,
  view_item: itemParams,
  view_cart: itemParams,
  begin_checkout: itemParams,
  add_to_cart: itemParams,
  add_payment_info: (data) => ({ ...withDefaults(data, { sale_source: 'online', ...cardKeys }), ...itemParams(data) }),
  add_shipping_info: (data) => ({
    ...withDefaults(data, { sale_source: 'online', shipping_tier: '' }),
    ...itemParams(data),
  }),
  purchase: (data) => ({
    sale_source: text(data.sale_source ?? 'online'),
    transaction_id: text(data.transaction_id ?? data.transactionId),
    ...withDefaults(data, { value: '', tax: '0', shipping: '0', payment_type: '', shipping_tier: '' }),
    ...withDefaults(data, { cart_discount_rate: '0', cart_discount_amount: '0', cart_type: '', cart_bank_info: '' }),
    ...withDefaults(data, { cart_instalment_amount: '0', coupon: '' }),
    ...buildAdjustItemParams(data.item, { ...strictList(data), coupon: data.coupon }, data.hotelData),
  }),
  search: (data) =>
    withDefaults(data, {
      search_term: '',
      start_date: '',
      end_date: '',
      adults: '',
      children: '',
      destination: '',
      destination_type: '',
    }),
  otel_filtreleme: (data) => withDefaults(data, { filter_type: '', filter_value: '', category: '', sorting_type: '' }),
};

export function buildAdjustPayload(name: string, data: AdjustEventData = {}): AttributionEvent | undefined {
  const token = ADJUST_EVENT_TOKENS[name as AdjustEventName];
  if (!token) return undefined;
  const params = rules[name as AdjustEventName](data);
  const payload: AttributionEvent = { token, currency: 'TRY', callbackParams: params, partnerParams: params };
  if (name !== 'purchase') return payload;
  const revenue = safeNumber(data.value ?? 0, NaN);
  return {
    ...payload,
    ...(revenue >= 0 && { revenue }),
    ...(params.transaction_id && { transactionId: params.transaction_id }),
  };
}

/** Failures are dropped: a report must not break a screen. */
export function sendAdjustEvent(name: string, data?: AdjustEventData) {
  try {
    const payload = buildAdjustPayload(name, data);
    if (payload) attribution.trackEvent(payload);
  } catch (error) {
    devLog('Attribution event lost:', name, error);
  }
}
