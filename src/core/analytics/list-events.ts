/*
 * Reports hotels that were shown in a list, chosen from one or kept as a favourite. Each exported
 * function builds its items through ./items and waits for logEvent; views and choices then go to
 * the attribution service as well. Both kinds of choice meet in reportChoice and differ in where
 * the list comes from: the store for the result list, the arguments for a home list.
 */
import type { HotelDetailData } from '@/core/records/hotel-page';
import type { HotelRecord } from '@/core/records/hotel-search';

import { sendAdjustEvent } from './adjust-events';
import {
  buildAnalyticsItem,
  buildEventBase,
  buildFavoriteItem,
  hotelState,
  resolveListLocation,
  stockStatus,
  typeName,
  type AnalyticsItem,
} from './items';
import { logEvent, type Params } from './log-event';

/** Events of hotels in lists: seen, chosen, kept as a favourite. */

export interface ListEntry {
  item?: HotelRecord;
  index?: number;
}

export async function logViewItemList(
  entries: ListEntry[],
  locationId?: string,
  listName?: string,
  itemListId?: string,
) {
  if (!entries.length) return;
  // The home page shows no prices of its own.
  const priceOf = (price: unknown) => (locationId === 'homepage' ? 0 : price);
  // Entries without a hotel give no item, but entryIndex still counts them: the third entry keeps
  // index 2 even if the first is dropped.
  const items = entries.flatMap(({ item: hotelData, index }, entryIndex) =>
    hotelData
      ? buildAnalyticsItem({
          hotelData,
          roomName: hotelData.roomTypeName,
          price: priceOf(hotelData.price),
          posterPrice: priceOf(hotelData.posterPrice),
          currentIndex: Number.isFinite(index) ? index : entryIndex,
          listName,
          itemListId,
          locationId,
        })
      : [],
  );
  const first = entries[0]?.item;
  const list = {
    item_list_id: itemListId ?? hotelState().analyticsListId,
    item_list_name: listName ?? first?.pageName ?? typeName(first) ?? '',
    cd_item_list_location: resolveListLocation(locationId),
  };
  // One hotel with rooms left puts the whole list in stock.
  const status = stockStatus(...entries.map(({ item }) => item));
  await logEvent('view_item_list', {
    affiliation: 'App',
    ...list,
    price_availability: items.some(({ price }) => price > 0),
    cd_stock_status: status,
    items,
  });
  sendAdjustEvent('view_item_list', { firstItem: items[0], firstItemHotelData: first, ...list, stock_status: status });
}

interface Choice {
  item: AnalyticsItem;
  hotelData: HotelRecord;
  list: Pick<AnalyticsItem, 'item_list_id' | 'item_list_name' | 'cd_item_list_location'>;
  params?: Params;
}

async function reportChoice({ item, hotelData, list, params }: Choice) {
  const status = stockStatus(hotelData);
  // params stands before clicked_text and the list, so it can add fields but not replace those.
  await logEvent('select_item', {
    affiliation: 'App',
    ...params,
    clicked_text: 'Oteli İncele',
    ...list,
    price_availability: item.price > 0,
    cd_stock_status: status,
    items: [item],
  });
  // Reached even if an outlet failed, since logEvent drops failures.
  sendAdjustEvent('select_item', { item, hotelData, ...list, stock_status: status });
}

/** Reports a hotel chosen from the result list, by its row on the page. */
export async function logHotelSelectItem(position: number) {
  const { hotelListData, analyticsListId, analyticsLocationId } = hotelState();
  const hotelData = hotelListData?.data?.[position];
  // A position beyond the rows, or no list at all, sends nothing.
  if (!hotelData) return;
  const { price, posterPrice, roomTypeName: roomName } = hotelData;
  // The index is the row on the current page, from 0; earlier pages are not added as they are in
  // resolveItemSource.
  await reportChoice({
    item: buildAnalyticsItem({ hotelData, roomName, price, posterPrice, currentIndex: position }),
    hotelData,
    list: {
      item_list_id: analyticsListId,
      item_list_name: hotelData.pageName ?? typeName(hotelData) ?? '',
      cd_item_list_location: analyticsLocationId,
    },
    params: { content_type: 'Otel' },
  });
}

/** Reports a hotel chosen from a home or member-area list, without its position. */
export async function logHomepageHotelSelectItem(
  hotel: HotelRecord,
  _position: number,
  listName: string,
  itemListId: string,
  locationId: string,
) {
  // For a direct item resolveListContext keeps the list arguments but sets the index to 0, which
  // is how the position is left out.
  const item = buildAnalyticsItem({
    hotelData: hotel,
    roomName: hotel.roomTypeName || hotel.mealTypeDesc,
    price: hotel.price,
    posterPrice: hotel.posterPrice,
    isDirect: true,
    listName,
    itemListId,
    locationId,
  });
  const list = { item_list_id: itemListId, item_list_name: listName, cd_item_list_location: locationId };
  await reportChoice({ item, hotelData: hotel, list });
}

export async function logAddToWishlist(hotelDetail: HotelDetailData) {
  const item = buildFavoriteItem(hotelDetail);
  // The value is the item's own price, so event and item agree.
  await logEvent('add_to_wishlist', { ...buildEventBase(item.price), items: [item] });
}
