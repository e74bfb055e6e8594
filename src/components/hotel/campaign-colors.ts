import type { BankCampaign } from '@/core/records/hotel-search';

const usual = ['#782a8f', '#8573c8'] as const;

/** From left to right on the banner, from top to bottom on its sheet. */
export const campaignColors = (campaign?: BankCampaign) =>
  [campaign?.popupColor1 || usual[0], campaign?.popupColor2 || usual[1]] as const;
