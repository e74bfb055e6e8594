import type { ListImageBanner } from '@/core/records/hotel-search';

const SIDES = 32;
/** Draws a banner a little higher than the proportions that the server names. */
const STRETCH = 1.22;

export function bannerSize({ bannerWidth, bannerHeight }: ListImageBanner['detail'], windowWidth: number) {
  const width = windowWidth - SIDES;
  const height = Math.round(((width * (bannerHeight ?? 120)) / (bannerWidth || 880)) * STRETCH);
  return { width, height: Math.max(1, height) };
}
