import { findHotel } from '../hotels/all-hotels';
import { findPrice } from '../hotels/find-price';
import type { Hotel } from '../hotels/hotel';
import { Refusal } from '../route';
import { stopsOf } from '../tours/stops';
import { findTourPrice } from '../tours/tour-page';
import { hotelOffers, hotelServices, type Offer, type Service } from './data/extras';
import { money } from './money';

export interface PickUpPoint {
  id: number;
  name: string;
  time: string;
}

/** Product of a booking, and the extras it allows. */
export interface Product {
  type: 'hotel' | 'tour';
  id: number;
  name: string;
  /** Room and board, or a tour's services. */
  details: string;
  board?: string;
  price: number;
  currency: string;
  /** "yyyy-MM-dd", like `checkOut`. */
  checkIn: string;
  checkOut: string;
  adults: number;
  childAges: number[];
  services: Service[];
  offers: Offer[];
  /** Price of the insurance in lira; 0 when none is offered. */
  insurance: number;
  /** Time limit of a free cancellation, where the hotel's is better than the agency's rule. */
  cancellation?: string;
  pickUpPoints: PickUpPoint[];
  /** Whether it can be booked without a card. */
  isCardFree: boolean;
  /** Whether further guests may leave out names and identity numbers, as in small bookings of some contracts. */
  isInformal: boolean;
}

const INFORMAL_CONTRACT = 5;
const INFORMAL_UNTIL = 5000;

/** Price of the insurance; none where cancelling is free. */
function insuranceOf({ cancel }: Hotel, lira: number) {
  if (cancel === 'free') return 0;
  return cancel === 'guarantee' ? 450 : Math.round(lira * 0.003) * 10;
}

const without = <Extra extends { where?(hotel: Hotel): boolean }>(extras: Extra[], hotel: Hotel) =>
  extras.filter(({ where }) => !where || where(hotel));

function hotelProduct(priceId: unknown): Product | undefined {
  const found = findPrice(priceId);
  const hotel = findHotel(found?.hotel.id);
  if (!found || !hotel) return undefined;
  const { room, price, stay } = found;
  const currency = price.currencyCode ?? 'TL';
  const lira = money(price.price, currency).localAmount;
  return {
    type: 'hotel',
    id: hotel.id,
    name: hotel.name,
    details: [room.name, price.concept].filter(Boolean).join(', '),
    board: price.concept,
    price: price.price,
    currency,
    checkIn: stay.checkIn,
    checkOut: stay.checkOut,
    adults: stay.adults,
    childAges: stay.childAges,
    services: without(hotelServices, hotel),
    offers: without(hotelOffers, hotel),
    insurance: insuranceOf(hotel, lira),
    cancellation: hotel.cancel === 'guarantee' ? undefined : price.cancellationInsuranceTypeInfo,
    pickUpPoints: [],
    isCardFree: !!hotel.pays?.includes('Kartsız Rezervasyon'),
    isInformal: hotel.contract === INFORMAL_CONTRACT && lira <= INFORMAL_UNTIL,
  };
}

function tourProduct(priceIds: unknown[]): Product | undefined {
  const found = findTourPrice(priceIds);
  if (!found) return undefined;
  const { tour, stay, details, board, price } = found;
  return {
    type: 'tour',
    id: tour.id,
    name: tour.name,
    details,
    board,
    price,
    currency: tour.currency ?? 'TL',
    checkIn: stay.checkIn,
    checkOut: stay.checkOut,
    adults: stay.adults,
    childAges: stay.childAges,
    services: tour.services ?? [],
    offers: [],
    insurance: 650,
    // Travellers who fly meet the others at the airport.
    pickUpPoints: tour.transport === 'bus' ? stopsOf(tour) : [],
    isCardFree: false,
    isInformal: false,
  };
}

export function findProduct(priceIds: unknown): Product {
  const ids = Array.isArray(priceIds) ? priceIds : [];
  const product = (ids.length === 1 ? hotelProduct(ids[0]) : undefined) ?? tourProduct(ids);
  if (!product) throw new Refusal('Seçtiğiniz fiyat artık satışta değil. Lütfen tekrar arama yapınız.');
  return product;
}
