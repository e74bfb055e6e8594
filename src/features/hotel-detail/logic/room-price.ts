import { formatPrice } from '@/core/helpers/price';
import { guestsText } from '@/core/helpers/stay';
import type { RoomPrice } from '@/core/records/hotel-page';

/** Texts and numbers of a price row. Missing ones aren't shown. */
export interface RoomPriceRow {
  /** Rooms left, if they are few. */
  roomsLeft?: number;
  /** Discount in per cent. */
  discount?: number;
  /** Includes the chosen flights and transfers, like `oldPrice`. */
  price?: string;
  /** Shown struck through. */
  oldPrice?: string;
  /** Price with a World card. */
  worldPrice?: string;
  campaigns: string[];
}

const FEW_ROOMS = 3;
const cardsOfTheirOwn = ['loyalty', 'worlddiscount'];

export function roomPriceRow(roomPrice: RoomPrice, transportTotal = 0): RoomPriceRow {
  const { price, posterPrice, discount, quota = 0, currencyCode, cards = [] } = roomPrice;
  const total = (amount?: number) => (amount ? formatPrice(amount + transportTotal, currencyCode) : undefined);
  const worldPrice = Number(cards.find(({ type }) => type === 'worlddiscount')?.text);
  return {
    roomsLeft: quota > 0 && quota <= FEW_ROOMS ? quota : undefined,
    discount: discount || undefined,
    price: total(price),
    oldPrice: discount ? total(posterPrice) : undefined,
    worldPrice: worldPrice ? formatPrice(worldPrice, currencyCode) : undefined,
    campaigns: cards.flatMap(({ type, detail }) => (detail && !cardsOfTheirOwn.includes(type) ? [detail] : [])),
  };
}

/** Guests of the price, or of the search if the price names none. */
export const pricedGuests = ({ adult, child = 0 }: RoomPrice, customersText: string) =>
  adult ? guestsText(adult, child) : customersText;
