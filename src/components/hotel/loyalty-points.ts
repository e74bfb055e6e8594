import type { PriceCard } from '@/core/records/hotel-search';

export interface LoyaltyPoints {
  value: string;
  detail?: string;
}

/**
 * Points that a stay earns. No booking earns more than `maximum`, when that is above 0; the explanation then has the
 * same number. Without a `maximum` the points are shown as the server wrote them.
 */
export function loyaltyPoints(cards?: readonly PriceCard[], maximum?: number): LoyaltyPoints | undefined {
  const card = cards?.find(({ type }) => type === 'loyalty');
  if (!card) return undefined;
  const { text, detail } = card;
  if (maximum === undefined) return { value: `${text ?? ''} ZV Puan`, detail };
  const points = Number(text) || 0;
  const shown = maximum > 0 ? Math.min(points, maximum) : points;
  return { value: `${shown} ZV Puan`, detail: detail?.replace(String(points), String(shown)) };
}
