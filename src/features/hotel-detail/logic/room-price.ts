import { formatPrice } from '@/core/helpers/price';
import { guestsText } from '@/core/helpers/stay';
import type { RoomPrice } from '@/core/records/hotel-page';

/** What a room's price row shows; what is missing has nothing to show. */
export interface RoomPriceRow {
  /** Told when there are few. */
  roomsLeft?: number;
  /** Per cent. */
  discount?: number;
  /** With the chosen flights and transfers, like `oldPrice`. */
  price?: string;
  /** Struck out. */
  oldPrice?: string;
  /** With a World card. */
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

/** Whom the price is for; a price that doesn't tell is for those who were searched for. */
export const pricedGuests = ({ adult, child = 0 }: RoomPrice, customersText: string) =>
  adult ? guestsText(adult, child) : customersText;
