import { isSameId } from '@/core/helpers/ids';
import { CurrencyDisplay } from '@/core/helpers/labels';
import type { CheckoutStartParams, HotelDetailData } from '@/core/records/hotel-page';
import type { HotelReservationProduct, TourReservationProduct } from '@/core/records/reservation';
import type { LegChoices, TourDetail } from '@/core/records/tour';

import { findBookedRoom } from './booked-room';

/** Chosen price with its room and hotel. The page may lack any of them. */
export function hotelProduct(
  { type, hotelId, roomId, priceId }: CheckoutStartParams,
  page: HotelDetailData,
): HotelReservationProduct {
  const { hotel } = page;
  const room = findBookedRoom(page, { roomId, priceId });
  const price = room?.prices?.[0];
  return {
    reservationType: type as HotelReservationProduct['reservationType'],
    hotel: {
      id: hotelId,
      name: hotel?.name ?? '',
      city: hotel?.cityName ?? '',
      area: hotel?.areaName ?? '',
      mealType: price?.concept ?? '',
      contractType: hotel?.contractType ?? 1,
      type: 'hotel',
      currency: price?.currencyCode ?? CurrencyDisplay.TL,
      amount: price?.price ?? 0,
    },
    rooms: [
      {
        id: roomId,
        name: room?.name ?? '',
        photoUrl: room?.photoUrl,
        attributes: room?.attributes,
        roomPhotos: room?.roomPhotos,
      },
    ],
    prices: [
      {
        id: priceId,
        amount: price?.price ?? 0,
        adult: price?.adult,
        child: price?.child,
        quota: price?.quota,
        cards: price?.cards ?? [],
      },
    ],
  };
}

/** Hotel and date that were chosen for each part of the tour. */
export function tourProduct(
  tour: TourDetail,
  selectedHotels: LegChoices,
  selectedPrices: LegChoices,
): TourReservationProduct {
  const legs = (tour.accommodations ?? []).flatMap(({ facilities = [] }, leg) => {
    const priceId = selectedPrices[leg];
    const hotel = facilities.find(({ facilityId }) => isSameId(facilityId, selectedHotels[leg]));
    return hotel && priceId ? [{ hotel, priceId }] : [];
  });
  return {
    reservationType: 'tour',
    tour: { ...tour, id: tour.headerId },
    tourHotels: legs.map(({ hotel }) => hotel),
    tourPrices: legs.flatMap(({ hotel, priceId }) => {
      const seasons = hotel.seasonPrices?.flatMap((price) => price.seasons ?? []);
      const season = seasons?.find(({ id }) => isSameId(id, priceId));
      return season ? [season] : [];
    }),
  };
}
