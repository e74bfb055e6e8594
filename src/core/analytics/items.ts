/*
 * Builds the hotel items and the common fields of e-commerce events from a hotel record, a room's
 * price and the hotel state of the store. resolveItemSource settles which hotel an event is about
 * and hands it to a callback, which can then build the item; resolveListContext fills in the list,
 * the place and the location. The store is read at call time, so the same input can give another
 * item after the state has changed.
 */
import { isSameId } from '@/core/helpers/ids';
import { CurrencyDisplay, getCmItemDiscountRate, hotelTypes } from '@/core/helpers/labels';
import type { HotelDetailData, HotelRoom } from '@/core/records/hotel-page';
import type { HotelListItem, HotelRecord } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import { selectHotelState } from '@/core/store/hotel';

import { safeNumber } from './hardal';

/**
 * Hotel items of the e-commerce events, and the list a traveller came from. Keys and fixed values are a contract with
 * the reports built on them. `??` stands where only a missing value falls back, `||` where an empty one does, too.
 */

const rowsPerPage = 20;

export const hotelState = () => selectHotelState(store.getState());

/**
 * Number and text find the same entry, as object keys are texts: 8 and "8" give one name. Callers
 * add their own fallback for a type without a name.
 */
export const typeName = (hotel?: HotelRecord) => hotelTypes[hotel?.hotelType ?? ''];

/**
 * One hotel with a quota above 0 is enough. No hotels at all, or missing quotas, count as out of
 * stock.
 */
export function stockStatus(...hotels: (HotelRecord | undefined)[]) {
  return hotels.some((hotel) => safeNumber(hotel?.quota) > 0) ? 'in_stock' : 'out_of_stock';
}

interface ListOverrides {
  listName?: string;
  itemListId?: string;
  locationId?: string;
  isSearchNav?: boolean;
}

/**
 * Extends the overrides so that buildAnalyticsItem can pass its whole input on to
 * resolveListContext.
 */
export interface AnalyticsItemInput extends ListOverrides {
  hotelData: HotelRecord;
  roomName?: string;
  price: unknown;
  posterPrice: unknown;
  currentIndex?: number;
  /** The item stands for the open hotel page rather than a list row. */
  isDirect?: boolean;
}

export interface ResolvedListContext {
  item_list_id: string;
  item_list_name: string;
  index: number;
  locationId: string;
}

/**
 * Tries three origins in order: the search bar, then a given list or the row's own, then the
 * direct navigation that led to the open page. The order matters, as the store can hold a search
 * flag and navigation data at the same time.
 */
export function resolveListContext(
  hotel: HotelRecord | undefined,
  index: number,
  isDirect: boolean,
  overrides: ListOverrides = {},
): ResolvedListContext {
  const state = hotelState();
  const { itemListId, listName, locationId } = overrides;
  const pageName = hotel?.pageName || typeName(hotel) || '';
  // An explicit false wins over the store, which `||` would not allow.
  if (overrides.isSearchNav ?? state.isSearchNavigation) {
    return { item_list_id: 'search_bar', item_list_name: 'Search Bar', index: 0, locationId: 'search_bar' };
  }
  // One override is enough for this branch; the gaps are filled from the store and the page name.
  // A direct page has no place in a list, so its index is 0 whatever was passed.
  if (itemListId || listName || locationId || !isDirect) {
    return {
      item_list_id: itemListId || state.analyticsListId,
      item_list_name: listName || pageName,
      index: isDirect ? 0 : index,
      locationId: locationId || state.analyticsLocationId,
    };
  }
  // The stored index counts only when the page came from the homepage and homepageListInfo is set;
  // otherwise the place is 0.
  const from = state.directNavigationInfo;
  return {
    item_list_id: from?.listId ?? '',
    item_list_name: from?.listName ?? '',
    index: from?.locationId === 'homepage' && state.homepageListInfo ? state.index : 0,
    locationId: from?.locationId ?? '',
  };
}

export type AnalyticsItem = ReturnType<typeof buildAnalyticsItem>;

export function buildAnalyticsItem(input: AnalyticsItemInput) {
  const hotel = input.hotelData ?? {};
  const { customers, accommodationDate: stay } = hotelState();
  const list = resolveListContext(hotel, input.currentIndex ?? 0, input.isDirect ?? false, input);
  const name = hotel.hotelName ?? hotel.name ?? 'no_info';
  // Both prices become numbers first, so that the discount can be subtracted and held at 0 or
  // more: 1000 and 900 give 100, 800 and 900.5 give 0.
  const price = safeNumber(input.price);
  const posterPrice = safeNumber(input.posterPrice);
  const { adults, children } = customers;
  return {
    item_id: hotel.webId == null ? 'no_info' : String(hotel.webId),
    item_name: name,
    item_brand: name,
    item_variant: hotel.contractName ?? hotel.contractTypeName ?? hotel.contractType ?? 'item_variant',
    price,
    item_category: 'Otel',
    item_category2: typeName(hotel) ?? 'no_info',
    item_category3: hotel.cityName ?? 'no_info',
    item_category4: hotel.areaName ?? 'no_info',
    item_category5: hotel.areaSubName ?? hotel.subAreaName ?? 'no_info',
    quantity: 1,
    item_list_name: list.item_list_name,
    item_list_id: list.item_list_id,
    discount: Math.max(0, posterPrice - price),
    item_first_price: posterPrice,
    affiliation: 'App',
    index: list.index,
    cd_item_list_location: list.locationId,
    cd_item_premium: hotel.isPremium ? 'yes' : 'no',
    cd_item_room_type: `${hotel.mealTypeDesc ?? 'no_info'}  ${input.roomName ?? ''}`.trim(),
    cd_item_checkin_date: stay.firstDay,
    cd_item_checkout_date: stay.endDay,
    cd_item_hotel_score: hotel.score == null ? 'no_info' : String(hotel.score),
    cd_item_hotel_concept: hotel.mealTypeDesc ?? 'no_info',
    cd_item_region: hotel.regionName ?? 'no_info',
    cd_item_is_conservative_hotel: hotel.isConservativeHotel ?? 'No',
    cm_item_discount_rate: hotel.discountRatio ? getCmItemDiscountRate(hotel.discountRatio) : '0%',
    cd_item_days_till_vacation: hotel.daysTillVacation ?? 'no_info',
    cm_item_total_people_count: adults + children,
    cm_total_reservation_day: stay.nights,
    cm_total_customer: adults + children,
    cm_adult_number: adults,
    cm_children_number: children,
    cd_item_pet_friendly: hotel.petFriendly ?? 'No',
    cd_item_is_seaside: hotel.seaSide ?? 'No',
    cd_item_has_blue_flag: hotel.hasBlueFlag ?? 'No',
    cd_item_has_aquapark: hotel.hasAquapark ?? 'No',
    cd_zentravoya_recommends: hotel.recommended ? 'Yes' : 'No',
    cd_is_thermal_hotel: hotel.hasThermal ?? 'No',
    cd_is_winter_hotel: hotel.isWinterHotel ?? 'No',
    cd_item_list_filter: hotel.listFilter ?? 'no_info',
    cd_weekend_contains: hotel.weekendContains ?? 'No',
    cd_item_near_to_city_center: hotel.nearToCityCenter ?? 'No',
  };
}

/**
 * Only the first price of a room counts; without a room or prices both values are 0.
 */
export function safePrice(room: HotelRoom | undefined) {
  const first = room?.prices?.[0];
  return { price: safeNumber(first?.price), posterPrice: safeNumber(first?.posterPrice) };
}

/** The shorter item of the wish list. Its fallbacks are empty texts. */
export function buildFavoriteItem({ hotel, calculateHotelPrice }: HotelDetailData) {
  const { price, posterPrice } = safePrice(calculateHotelPrice?.rooms?.[0]);
  const state = hotelState();
  return {
    item_id: hotel?.webId == null ? '' : String(hotel.webId),
    item_name: hotel?.name ?? '',
    item_brand: hotel?.name ?? '',
    item_variant: hotel?.contractType ?? '',
    price,
    item_category: 'Otel',
    item_category2: typeName(hotel) ?? '',
    item_category3: hotel?.cityName ?? '',
    item_category4: hotel?.areaName ?? '',
    item_category5: hotel?.subAreaName ?? '',
    quantity: 1,
    item_list_name: hotel?.pageName ?? typeName(hotel) ?? '',
    item_list_id: state.analyticsListId,
    discount: Math.max(0, posterPrice - price),
    affiliation: 'App',
    index: state.index,
  };
}

/**
 * The search flag wins even over a location passed in. An empty locationId is kept, since only a
 * missing one falls back to the store.
 */
export function resolveListLocation(locationId?: string) {
  const state = hotelState();
  return state.isSearchNavigation ? 'search_bar' : (locationId ?? state.analyticsLocationId);
}

export const buildEventBase = (value: unknown, locationId?: string) => ({
  affiliation: 'App',
  currency: CurrencyDisplay.TRY,
  value: safeNumber(value),
  cd_item_list_location: resolveListLocation(locationId),
});

export interface AnalyticsItemSource {
  hotelData: HotelRecord;
  index: number;
  isDirect: boolean;
  roomPrice: number;
  posterPrice: number;
}

const isSameHotel = (row: HotelListItem, hotel: NonNullable<HotelDetailData['hotel']>) =>
  isSameId(hotel.id, row.id) || isSameId(hotel.webId, row.webId);

/** The list row that an event is about, else the open hotel page. A row of another hotel is ignored. */
export async function resolveItemSource(
  room: HotelRoom | undefined,
  hotelDetail: HotelDetailData | undefined,
  report: (source: AnalyticsItemSource) => Promise<void>,
) {
  // Nothing is awaited before report is called, so the callback starts with the store as it was
  // when the event was raised. logPurchase depends on this, as the reservation can be cleared
  // right after the call.
  const { hotelListData: list, index } = hotelState();
  const { price: roomPrice, posterPrice } = safePrice(room);
  const hotel = hotelDetail?.hotel;
  const rows = list?.data ?? [];
  // With a hotel on the page the stored index is ignored. No match gives -1, where there is no
  // row, so the page is reported instead.
  const rowIndex = hotel ? rows.findIndex((row) => isSameHotel(row, hotel)) : index;
  const row = rows[rowIndex];
  if (row) {
    // Counts from 1 over all pages: the second row of page 3 is (3 - 1) * 20 + 1 + 1 = 42. A
    // missing page or 0 counts as the first.
    const rowNumber = ((list?.currentPage || 1) - 1) * rowsPerPage + rowIndex + 1;
    await report({ hotelData: row, index: rowNumber, isDirect: false, roomPrice, posterPrice });
  } else if (hotel) {
    // With neither a row nor a hotel, report is never called and no event is sent.
    await report({ hotelData: hotel, index: 0, isDirect: true, roomPrice, posterPrice });
  }
}
