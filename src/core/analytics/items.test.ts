/*
 * Checks how hotel items get their list, their place in it and their fallbacks. The functions
 * under test read the real store, so a test first dispatches the state it needs and then calls
 * them, while resetStore puts the defaults back before each test. Expected values such as
 * "search_list", "search", two adults and five nights come from those defaults, not from the
 * calls.
 */
import type { HotelDetailData } from '@/core/records/hotel-page';
import type { HotelListItem, HotelRecord } from '@/core/records/hotel-search';
import { store } from '@/core/store';
import {
  setDirectNavigationInfo,
  setHomepageListInfo,
  setHotelAccommodationDate,
  setHotelIndex,
  setHotelListData,
  setSearchNavigation,
} from '@/core/store/hotel';
import { resetStore } from '@/testing/render-screen';

import {
  buildAnalyticsItem,
  buildEventBase,
  buildFavoriteItem,
  resolveItemSource,
  resolveListContext,
  type AnalyticsItemSource,
} from './items';

const { dispatch, getState } = store;

const row = (id: number, more?: Partial<HotelListItem>): HotelListItem => ({ id, hotelName: `Otel ${id}`, ...more });
const room = { name: 'Standart Oda', prices: [{ price: 900, posterPrice: 1000 }] };

beforeEach(resetStore);

describe('the list that a hotel was reached from', () => {
  const hotel = { pageName: 'Antalya Otelleri', hotelType: 8 };
  const home = { listId: 'son_gezilen', listName: 'Son Gezdikleriniz', locationId: 'homepage' };
  const searchBar = ['search_bar', 'Search Bar', 0, 'search_bar'];
  // Sets an origin and the place 3, but not homepageListInfo, on which the use of that place
  // depends.
  const fromHome = () => {
    dispatch(setDirectNavigationInfo(home));
    dispatch(setHotelIndex(3));
  };

  // Columns are the record, its index, isDirect, the overrides and the expected list id, name,
  // index and location. A single override is enough to leave the direct navigation aside: with
  // only locationId "account" the name comes from the page and the id from the store. An empty
  // listName doesn't count as an override, so that row ends with the empty direct navigation.
  test.each([
    ['a row', hotel, 7, false, {}, ['search_list', 'Antalya Otelleri', 7, 'search']],
    ['a row without a page name', { hotelType: '8' }, 0, false, {}, ['search_list', 'Yurtiçi Otelleri', 0, 'search']],
    ['a row of a home list', hotel, 2, false, { listName: 'Fırsatlar' }, ['search_list', 'Fırsatlar', 2, 'search']],
    [
      'a page with a list of its own',
      hotel,
      2,
      true,
      { locationId: 'account' },
      ['search_list', 'Antalya Otelleri', 0, 'account'],
    ],
    ['a page from nowhere', hotel, 2, true, { listName: '' }, ['', '', 0, '']],
    ['told to be the search bar', hotel, 2, false, { isSearchNav: true, listName: 'x' }, searchBar],
  ])('%s', (_, record: HotelRecord, index, isDirect, overrides, expected) => {
    // Comparing values alone ties the table to the key order of the returned objects, so moving a
    // key in resolveListContext breaks these rows.
    expect(Object.values(resolveListContext(record, index, isDirect, overrides))).toEqual(expected);
  });

  test('a page opened from a home list has its place there, one from a banner has none', () => {
    fromHome();
    // The origin is the homepage, yet the stored 3 counts only once homepageListInfo is there. The
    // 9 passed in is not used for a direct page.
    expect(resolveListContext(hotel, 9, true).index).toBe(0);
    dispatch(setHomepageListInfo(home));
    expect(Object.values(resolveListContext(hotel, 9, true))).toEqual([home.listId, home.listName, 3, 'homepage']);
  });

  test('a hotel that the home form opened came from the search bar, whatever else is known', () => {
    fromHome();
    dispatch(setSearchNavigation(true));
    // The search flag is checked before overrides and direct navigation, so neither changes the
    // outcome.
    expect(Object.values(resolveListContext(hotel, 9, true, home))).toEqual(searchBar);
    expect(buildEventBase('12', 'homepage')).toEqual({
      affiliation: 'App',
      currency: 'TRY',
      value: 12,
      cd_item_list_location: 'search_bar',
    });
  });
});

describe('the hotel that an event is about', () => {
  // Gives what the resolver reported, or undefined if it never called back.
  const sourceOf = async (page: HotelDetailData | undefined) => {
    const report = jest.fn(async (_: AnalyticsItemSource) => {});
    await resolveItemSource(room, page, report);
    return report.mock.lastCall?.[0];
  };
  const prices = { roomPrice: 900, posterPrice: 1000 };

  test('without rows the open page, without either none', async () => {
    const hotel = { id: 7, name: 'Otel 7' };
    expect(await sourceOf({ hotel })).toEqual({ hotelData: hotel, index: 0, isDirect: true, ...prices });
    expect(await sourceOf({})).toBeUndefined();
    expect(await sourceOf(undefined)).toBeUndefined();
  });

  test('with rows the one of the open page, wherever it stands; never another hotel', async () => {
    // Page 3 with 20 rows a page: the second row is (3 - 1) * 20 + 1 + 1 = 42. The stored index 2
    // points at the third row, so a result of 43 would mean that the open page was ignored.
    dispatch(setHotelListData({ data: [row(1), row(2, { webId: 'w2' }), row(3)], currentPage: 3 }));
    dispatch(setHotelIndex(2));

    const second = { hotelData: row(2, { webId: 'w2' }), index: 42, isDirect: false, ...prices };
    expect(await sourceOf({ hotel: { id: '2' } })).toEqual(second);
    expect(await sourceOf({ hotel: { webId: 'w2' } })).toEqual(second);
    // Hotel 9 has no row here, so the page itself is reported instead of the row at the stored
    // index.
    expect(await sourceOf({ hotel: { id: 9 } })).toMatchObject({ hotelData: { id: 9 }, isDirect: true });
    // Without a hotel on the page the stored index decides: 40 + 2 + 1 = 43.
    expect(await sourceOf({})).toMatchObject({ hotelData: row(3), index: 43 });
  });
});

describe('an item', () => {
  test('of an empty record falls back everywhere', () => {
    const { firstDay, endDay } = getState().hotel.accommodationDate;
    expect(buildAnalyticsItem({ hotelData: {}, price: undefined, posterPrice: undefined })).toEqual({
      item_id: 'no_info',
      item_name: 'no_info',
      item_brand: 'no_info',
      item_variant: 'item_variant',
      price: 0,
      item_category: 'Otel',
      item_category2: 'no_info',
      item_category3: 'no_info',
      item_category4: 'no_info',
      item_category5: 'no_info',
      quantity: 1,
      item_list_name: '',
      item_list_id: 'search_list',
      discount: 0,
      item_first_price: 0,
      affiliation: 'App',
      index: 0,
      cd_item_list_location: 'search',
      cd_item_premium: 'no',
      cd_item_room_type: 'no_info',
      cd_item_checkin_date: firstDay,
      cd_item_checkout_date: endDay,
      cd_item_hotel_score: 'no_info',
      cd_item_hotel_concept: 'no_info',
      cd_item_region: 'no_info',
      cd_item_is_conservative_hotel: 'No',
      cm_item_discount_rate: '0%',
      cd_item_days_till_vacation: 'no_info',
      cm_item_total_people_count: 2,
      cm_total_reservation_day: 5,
      cm_total_customer: 2,
      cm_adult_number: 2,
      cm_children_number: 0,
      cd_item_pet_friendly: 'No',
      cd_item_is_seaside: 'No',
      cd_item_has_blue_flag: 'No',
      cd_item_has_aquapark: 'No',
      cd_zentravoya_recommends: 'No',
      cd_is_thermal_hotel: 'No',
      cd_is_winter_hotel: 'No',
      cd_item_list_filter: 'no_info',
      cd_weekend_contains: 'No',
      cd_item_near_to_city_center: 'No',
    });
  });

  test('tells what the record says as the record says it', () => {
    const stay = getState().hotel.accommodationDate;
    dispatch(setHotelAccommodationDate({ ...stay, firstDay: '2030-07-01', endDay: '2030-07-04', nights: 3 }));
    const hotelData = {
      ...{ webId: 15, name: 'Deniz', hotelType: 8, mealTypeDesc: 'Her Şey Dahil', discountRatio: 25, score: 0 },
      ...{ petFriendly: false, hasThermal: 'Evet', recommended: true, isPremium: true, contractType: 3 },
    };
    // The price is above the poster price, so the discount stops at 0 instead of -100.5. A score
    // of 0 and a petFriendly of false are kept, since only missing values fall back, and the
    // contract type 3 is reached because neither contract name is given.
    expect(buildAnalyticsItem({ hotelData, roomName: 'Suit', price: '900.5', posterPrice: 800 })).toMatchObject({
      ...{ item_id: '15', item_name: 'Deniz', item_variant: 3, item_category2: 'Yurtiçi Otelleri' },
      ...{ price: 900.5, discount: 0, item_first_price: 800, cm_item_discount_rate: '25-50%' },
      ...{ cd_item_room_type: 'Her Şey Dahil  Suit', cd_item_hotel_score: '0', cd_item_premium: 'yes' },
      ...{ cd_item_pet_friendly: false, cd_is_thermal_hotel: 'Evet', cd_zentravoya_recommends: 'Yes' },
      ...{ cd_item_checkin_date: '2030-07-01', cd_item_checkout_date: '2030-07-04', cm_total_reservation_day: 3 },
    });
  });

  test('of the wish list has the price of the first room, and empty texts for what is missing', () => {
    expect(buildFavoriteItem({ hotel: { webId: 4 }, calculateHotelPrice: { rooms: [room] } })).toMatchObject({
      ...{ item_id: '4', price: 900, discount: 100, item_name: '', item_category2: '', item_list_id: 'search_list' },
    });
    expect(buildFavoriteItem({})).toMatchObject({ item_id: '', price: 0 });
  });
});
