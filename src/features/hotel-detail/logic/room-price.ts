import { getCurrencySymbol } from '@/core/helpers/labels';
import { formatPrice } from '@/core/helpers/price';
import { guestsText } from '@/core/helpers/stay';
import type { RoomPrice, TransportLegs } from '@/core/records/hotel-page';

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

/** Adds the transport to a room's price. What has another currency stands beside it: "471 EUR + 4.000 TL". */
function writeTotal(room: number, currency: string | undefined, transport: Partial<TransportLegs>) {
  const { departureFlight, returnFlight, departureTransfer, returnTransfer } = transport;
  const own = getCurrencySymbol(currency || 'TL');
  const sums = new Map([[own, room]]);
  for (const choice of [departureFlight, returnFlight, departureTransfer, returnTransfer]) {
    if (!choice?.price) continue;
    const sign = choice.currency ? getCurrencySymbol(choice.currency) : own;
    sums.set(sign, (sums.get(sign) ?? 0) + choice.price);
  }
  return [...sums].map(([sign, sum]) => formatPrice(sum, sign)).join(' + ');
}

export function roomPriceRow(roomPrice: RoomPrice, transport: Partial<TransportLegs> = {}): RoomPriceRow {
  const { price, posterPrice, discount, quota = 0, currencyCode, cards = [] } = roomPrice;
  const total = (amount?: number) => (amount ? writeTotal(amount, currencyCode, transport) : undefined);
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
