import { isSameId } from '@/core/helpers/ids';
import { getPhotoURI } from '@/core/helpers/photos';
import type {
  HotelDetailData,
  TransportChoice,
  TransportLeg,
  TransportLegs,
  VisitedHotel,
} from '@/core/records/hotel-page';
import type { PackageTransfer } from '@/core/records/package-transport';

export enum HotelType {
  CYPRUS = 1,
  CITY = 2,
  THERMAL = 3,
  WINTER = 4,
  DOMESTIC = 8,
}

export const isInCyprus = ({ hotel }: HotelDetailData) => Number(hotel?.hotelType) === HotelType.CYPRUS;

export const firstRoom = ({ calculateHotelPrice }: HotelDetailData) => calculateHotelPrice?.rooms?.[0];

/** Entry for the recently viewed hotels. `openedName` is empty for a page opened by a link. */
export function visitedHotel(page: HotelDetailData, openedName: string): VisitedHotel {
  const { hotel = {}, sliders, mealDetails } = page;
  const { price, posterPrice } = firstRoom(page)?.prices?.[0] ?? {};
  return {
    id: hotel.id ?? '',
    hotelName: openedName || hotel.name || '',
    photoUrl: getPhotoURI(sliders?.[0]?.dynamicURL),
    city: hotel.cityName ?? '',
    areaName: hotel.areaName ?? '',
    mealTypeDesc: hotel.mealTypeDesc || mealDetails?.[0]?.serviceName,
    isPremium: hotel.isPremium || hotel.IsPremium || false,
    score: hotel.score,
    scoreText: hotel.scoreDesc,
    price,
    posterPrice,
  };
}

/** A flight or a transfer. Flights have no type. */
export type TransportOption = Pick<PackageTransfer, 'id' | 'totalPrice' | 'currency' | 'type' | 'typeCode'>;

export const transportChoice = ({ id, totalPrice, currency, type, typeCode }: TransportOption): TransportChoice => ({
  id,
  price: totalPrice,
  currency,
  type,
  typeCode,
});

/** The server's proposal for a package: named separately or marked in the list of options. */
export function proposedTransport({ calculateHotelPrice: options = {} }: HotelDetailData): TransportLegs {
  const choose = (named?: TransportOption, all: (TransportOption & { isSelected?: boolean })[] = []) => {
    const option = named ?? all.find(({ isSelected }) => isSelected);
    return option ? transportChoice(option) : null;
  };
  return {
    departureFlight: choose(options.departureFlight, options.availableDepartureFlights),
    returnFlight: choose(options.returnFlight, options.availableReturnFlights),
    departureTransfer: choose(options.departureTransfer, options.availableDepartureTransfers),
    returnTransfer: choose(options.returnTransfer, options.availableReturnTransfers),
  };
}

/** The flights and transfers chosen before. The server's proposal replaces those no longer offered. */
export function keptTransport(page: HotelDetailData, chosen: TransportLegs): TransportLegs {
  const options = page.calculateHotelPrice ?? {};
  const proposed = proposedTransport(page);
  const keep = (leg: TransportLeg, offers: TransportOption[] = []) => {
    const offer = offers.find(({ id }) => isSameId(id, chosen[leg]?.id));
    return offer ? transportChoice(offer) : proposed[leg];
  };
  return {
    departureFlight: keep('departureFlight', options.availableDepartureFlights),
    returnFlight: keep('returnFlight', options.availableReturnFlights),
    departureTransfer: keep('departureTransfer', options.availableDepartureTransfers),
    returnTransfer: keep('returnTransfer', options.availableReturnTransfers),
  };
}

/** Gifts included in every room price. */
export const giftsOf = ({ notes = [] }: HotelDetailData) =>
  notes.filter(({ NoteType, Active, Note }) => NoteType === '7' && Active && Note?.trim());
