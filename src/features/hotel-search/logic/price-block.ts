import { formatPrice } from '@/core/helpers/price';
import type { HotelListItem, HotelSearchType } from '@/core/records/hotel-search';

export interface PriceBlock {
  large?: number;
  /** Shown struck through. */
  old?: number;
  /** Discount in per cent, if it is high enough for a badge. */
  badge?: number;
  /** The large price includes flight and transfer. */
  isPackage?: boolean;
}

/** Lowest discount for a badge, by contract type. */
const BADGE_FROM: Record<string, number> = { 5: 10 };
const STANDARD_BADGE_FROM = 25;

export function priceBlock(hotel: Partial<HotelListItem>, searchType?: HotelSearchType): PriceBlock {
  const { price, posterPrice, discountRatio, contractType, dynamicPrice, dynamicPosterPrice, isPremium } = hotel;
  if (!price || !posterPrice || posterPrice <= price) return { large: price };

  const badgeFrom = BADGE_FROM[String(contractType)] ?? STANDARD_BADGE_FROM;
  const badge = discountRatio && discountRatio >= badgeFrom ? Math.round(discountRatio) : undefined;
  if (searchType !== 'package' || isPremium) return { large: price, old: posterPrice, badge };
  return { large: dynamicPrice, old: badge ? posterPrice : dynamicPosterPrice, badge, isPackage: true };
}

/** What a screen reader says of a hotel's card. */
export const cardWords = (hotel: Partial<HotelListItem>, searchType?: HotelSearchType) =>
  [hotel.hotelName, hotel.cityName, hotel.showPrice && formatPrice(priceBlock(hotel, searchType).large)]
    .filter(Boolean)
    .join(', ');

export function worldCardPrice({ cards }: Partial<HotelListItem>): number | undefined {
  const card = cards?.find(({ type }) => type === 'worlddiscount');
  return card && (Number(card.text) || 0);
}
