import type { BankCampaign } from '@/core/records/hotel-search';

/** From left to right on the banner, from top to bottom on its sheet. */
export const campaignColors = (campaign?: BankCampaign) =>
  [campaign?.popupColor1 || '#782a8f', campaign?.popupColor2 || '#8573c8'] as const;
