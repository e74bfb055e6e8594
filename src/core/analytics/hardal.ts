import { devLog } from '@/core/helpers/dev-log';
import { CurrencyDisplay } from '@/core/helpers/labels';
import { settings } from '@/core/settings';
import { device } from '@/platform/device';
import { sendRequest } from '@/platform/http';
import type { HttpRequest } from '@/platform/http/types';

/** The server-side tracking endpoint. Nothing here may hold up, slow down or break a screen. */

export const HARDAL_ENDPOINT = settings.HARDAL_ENDPOINT;
export const HARDAL_WEBSITE_ID = settings.HARDAL_WEBSITE_ID;

const timeoutMs = 2500;

const HARDAL_BASE_DATA = { content_type: 'travel', business_vertical: 'travel', affiliation: 'Zentravoya' };

const HARDAL_EVENT_TITLES: Record<string, string> = {
  view_item: 'Oteli İncele',
  select_item: 'Otel Seçimi',
  view_item_list: 'Otel Arama Sonuçları',
  add_to_cart: 'Sepete Ekle',
  remove_from_cart: 'Sepetten çıkar',
  view_cart: 'Rezervasyon Sepeti',
  begin_checkout: 'Rezervasyon Başlat',
  add_payment_info: 'Misafir Bilgileri',
  add_shipping_info: 'Ödeme Bilgileri',
  purchase: 'Rezervasyon Tamamland',
  view_promotion: 'Promosyon Görüntüleme',
  select_promotion: 'Promosyon Seçimi',
  login: 'Giriş Yap',
  sign_up: 'Kayıt Ol',
};

/** Events whose data is brought into one shape before it goes out. */
export const HOTEL_EVENTS_FOR_HARDAL_MAPPING = new Set([
  'add_to_cart',
  'remove_from_cart',
  'view_cart',
  'begin_checkout',
  'add_payment_info',
  'add_shipping_info',
  'purchase',
  'view_item',
  'view_item_list',
  'select_item',
]);

type Params = Record<string, unknown>;

export interface HardalMeta {
  url?: string;
  title?: string;
  device_type?: string;
  platform?: string;
  language?: string;
}

export interface HardalMappingContext {
  listId?: string;
  listName?: string;
  listLocation?: string;
  adults?: number;
  children?: number;
  nights?: number;
  checkin?: string;
  checkout?: string;
}

export const toSnakeCase = (text: string) =>
  text.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`).replace(/^_/, '');

/** A copy that holds only what JSON can carry. */
export const cleanUndefined = (data: unknown): Params => (data ? JSON.parse(JSON.stringify(data)) : {});

/** The value as JSON, short enough for a log. */
export function safeStringify(value: unknown, limit = 20_000) {
  let text: string;
  try {
    text = JSON.stringify(value) ?? String(value);
  } catch {
    text = String(value);
  }
  return text.length > limit ? `${text.slice(0, limit)}…(truncated)` : text;
}

export const getRNDeviceType = () => device.os;

/** The value as a finite number; blank texts, null and false are 0. */
export function safeNumber(value: unknown, fallback = 0): number {
  if (value === null) return 0;
  const number = ['number', 'string', 'boolean'].includes(typeof value) ? Number(value) : NaN;
  return Number.isFinite(number) ? number : fallback;
}

export const calcAdditionalFee = (total: unknown, base: unknown) => Math.max(0, safeNumber(total) - safeNumber(base));

export async function postWithTimeout(address: string, request: HttpRequest, timeout = timeoutMs) {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), timeout);
  try {
    return await sendRequest(address, { ...request, signal: abort.signal });
  } finally {
    clearTimeout(timer);
  }
}

export function buildHardalPayload(name: string, data?: Params | null, meta?: HardalMeta | null) {
  return {
    type: 'event',
    payload: {
      website: HARDAL_WEBSITE_ID,
      name: toSnakeCase(name),
      url: meta?.url ?? '',
      title: meta?.title ?? HARDAL_EVENT_TITLES[name] ?? name,
      device_type: meta?.device_type ?? 'mobile',
      platform: meta?.platform ?? getRNDeviceType(),
      language: meta?.language ?? 'tr-TR',
      data: { ...HARDAL_BASE_DATA, ...cleanUndefined(data) },
    },
  };
}

export async function sendHardalEvent(
  name: string,
  data?: Params | null,
  meta?: HardalMeta | null,
  options?: { timeoutMs?: number },
) {
  const body = JSON.stringify(buildHardalPayload(name, data, meta));
  const headers = { 'Content-Type': 'application/json' };
  try {
    await postWithTimeout(HARDAL_ENDPOINT, { method: 'POST', headers, body }, options?.timeoutMs);
  } catch (error) {
    devLog('[HARDAL] post failed:', error);
  }
}

const firstItem = (params: Params): Params => (Array.isArray(params.items) ? (params.items[0] ?? {}) : {});

/** The one shape of the hotel events; the first given value of each row counts, also an empty text. */
export function mapToHardalData(_name: string, params: Params | undefined, context: HardalMappingContext) {
  const given = params ?? {};
  const item = firstItem(given);
  return {
    item_list_id: given.item_list_id ?? item.item_list_id ?? context.listId ?? '',
    item_list_name: given.item_list_name ?? item.item_list_name ?? context.listName ?? '',
    cd_item_list_location: given.cd_item_list_location ?? item.cd_item_list_location ?? context.listLocation ?? '',
    id: item.item_id ?? '',
    quantity: given.quantity ?? item.quantity ?? 1,
    value: given.value ?? item.price ?? 0,
    currency: given.currency ?? CurrencyDisplay.TRY,
    destination: given.destination ?? item.item_category3 ?? '',
    check_in_date: item.cd_item_checkin_date ?? context.checkin ?? '',
    check_out_date: item.cd_item_checkout_date ?? context.checkout ?? '',
    adults: given.adults ?? context.adults,
    children: given.children ?? context.children,
    rooms: given.rooms ?? 1,
    nights: given.nights ?? context.nights ?? 0,
    items: given.items ?? [],
  };
}

export function buildHardalViewItemData(
  params: Params | undefined,
  context: HardalMappingContext,
  overrides?: { clicked_text?: string; hotel_details?: Params },
) {
  const item = firstItem(params ?? {});
  return {
    ...mapToHardalData('view_item', params, context),
    clicked_text: overrides?.clicked_text ?? 'Oteli İncele',
    hotel_details: {
      address: [item.item_category4, item.item_category3].filter(Boolean).join(', '),
      room_type: item.cd_item_room_type ?? '',
      ...cleanUndefined(overrides?.hotel_details),
    },
  };
}

function promotionTitle(name: string, params: Params): string | undefined {
  const promotion = params.promotion_name ?? params.promotionName ?? params.name;
  const title = typeof promotion === 'string' ? promotion.trim() : '';
  if (!title) return undefined;
  return { view_promotion: title, select_promotion: `${title} seçimi` }[name];
}

export function buildHardalMeta(name: string, params?: Params, overrides?: HardalMeta): HardalMeta {
  const given = params ?? {};
  const items: Params[] = Array.isArray(given.items) ? given.items : [];
  const address = given.hardal_url || items.find((item) => item?.hardal_url)?.hardal_url || '';
  return {
    url: overrides?.url ?? String(address),
    title: overrides?.title ?? promotionTitle(name, given) ?? HARDAL_EVENT_TITLES[name] ?? name,
    device_type: overrides?.device_type ?? 'mobile',
    platform: overrides?.platform ?? getRNDeviceType(),
    language: overrides?.language ?? 'tr-TR',
  };
}
