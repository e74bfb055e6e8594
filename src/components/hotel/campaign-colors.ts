import type { BankCampaign } from '@/core/records/hotel-search';

const usualColors = ['#782a8f', '#8573c8'] as const;

/** Gradient of a campaign, from left to right on the banner, from top to bottom on its sheet. */
export const campaignColors = (campaign?: BankCampaign) =>
  [campaign?.popupColor1 || usualColors[0], campaign?.popupColor2 || usualColors[1]] as const;
