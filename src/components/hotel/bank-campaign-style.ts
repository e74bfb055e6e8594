import { colors } from '@/components/colors';
import type { HotelTheme } from '@/components/themes';

const cardColors = { link: '#3B82F6' };

/** The section's own colours and sizes: quiet on a hotel's card, with a face of its own on the hotel's page. */
export function createBankCampaignStyle(theme: HotelTheme, isOnPage = false) {
  const { isPremium } = theme;
  if (!isOnPage) {
    const link = isPremium ? colors.white : cardColors.link;
    return { panel: undefined, title: { color: theme.textColor, fontSize: 14 }, link, arrow: link };
  }
  return {
    panel: { backgroundColor: theme.campaignsBackgroundColor, ...(isPremium && { padding: 16, borderRadius: 8 }) },
    title: { color: theme.campaignsTitleColor, fontSize: 20 },
    link: theme.campaignsShowMoreColor,
    arrow: theme.campaignsIconColor,
  };
}
