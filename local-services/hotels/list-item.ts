import { buildStay } from '@/core/helpers/stay';
import { makeSlug } from '@/core/helpers/text';
import type { HotelListItem } from '@/core/records/hotel-search';
import { chips } from './data/campaigns';
import { highlights } from './data/vocabulary';
import { notesOf, recordOf } from './facts';
import type { Hotel } from './hotel';
import { photosOf } from './photos';
import { priceCards } from './prices';
import { conditionsOf, roomTypesOf, usualPrice } from './rooms';
import { dayAfter, type Stay } from './stay';
import { isSoldAsPackage, transportPrice } from './transport';

const cancellations: Record<NonNullable<Hotel['cancel']>, Partial<HotelListItem>> = {
  free: {},
  conditional: { freeCancellationPenalty: true },
  guarantee: { cancellationInsPrice: 450 },
};

/** Terms of a hotel's prices, in a result list's format. */
function termsOf(hotel: Hotel): Partial<HotelListItem> {
  const terms = conditionsOf(hotel);
  return {
    bestPrice: terms.bestPrice,
    availablePayMethodLabels: terms.availablePayMethodLabels,
    freeChildText: terms.childShowCase,
    freeChildInfo: terms.freeChildInfo,
    ...(hotel.cancel && {
      cancellationInsurance: true,
      cancellationInsPrice: 0,
      cancellationInsDesc: terms.cancellationInsuranceTypeInfo,
      ...cancellations[hotel.cancel],
    }),
  };
}

/** Concerts during a stay: one artist a night, beginning on the second. */
function activitiesOf({ artists = [] }: Hotel, stay: Stay) {
  return artists.map((artist, i) => {
    const day = dayAfter(stay.checkIn, i + 1);
    const date = [buildStay(day, day, 'picker').firstDayText];
    return { id: i + 1, artist, image: `/images/banners/sahne-${makeSlug(artist)}`, date };
  });
}

function pricesOf(hotel: Hotel, stay: Stay): Partial<HotelListItem> {
  const found = usualPrice(hotel, stay);
  if (!found) return { showPrice: false, showBookButton: false, price: 0, posterPrice: 0, cards: [], quota: 0 };
  const { price, posterPrice, discount, quota } = found;
  return {
    showPrice: true,
    showBookButton: true,
    price,
    posterPrice,
    discountRatio: discount,
    quota,
    cards: priceCards(price, hotel.points),
  };
}

/** Row of a hotel in a result list, for this stay. */
export function toListItem(hotel: Hotel, stay: Stay): HotelListItem {
  const photos = photosOf(hotel);
  return {
    ...recordOf(hotel),
    hotelName: hotel.name,
    photoUrl: photos[0],
    galleryList: photos.length > 1 ? photos.map((dynamicUrl) => ({ dynamicUrl })) : [],
    premiumMobileUrl: hotel.premium ? photos[0] : '',
    commentCount: hotel.reviews,
    roomTypeName: roomTypesOf(hotel)[0]?.name,
    notes: notesOf(hotel),
    activities: activitiesOf(hotel, stay),
    bankCampaign: chips.filter(({ fromNight }) => fromNight <= hotel.night),
    higlightedStyle: hotel.highlight && { text: hotel.highlight, ...highlights[hotel.highlight] },
    ...termsOf(hotel),
    ...pricesOf(hotel, stay),
  };
}

/**
 * The same row sold with flight and transfer, or null when it isn't.
 * Cards show `price` for a package without a discount, so there it has to be the package's.
 */
export function toPackageItem(hotel: Hotel, stay: Stay, airport?: string): HotelListItem | null {
  if (!isSoldAsPackage(hotel)) return null;
  const item = toListItem(hotel, stay);
  if (!item.showPrice) return item;

  const { price = 0, posterPrice = 0 } = item;
  const extra = transportPrice(hotel, stay, airport);
  const dynamicPrice = price + extra;
  const shown = posterPrice > price ? { price, posterPrice } : { price: dynamicPrice, posterPrice: dynamicPrice };
  return {
    ...item,
    ...shown,
    dynamicPrice,
    dynamicPosterPrice: posterPrice + extra,
    // Cards of premium hotels show `price` for a package, too.
    cards: priceCards(hotel.premium ? shown.price : dynamicPrice, hotel.points),
  };
}
