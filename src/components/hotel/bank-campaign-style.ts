import { colors } from '@/components/colors';
import type { HotelTheme } from '@/components/themes';

const cardColors = { link: '#3B82F6' };

/** Styles of the section: quiet on a hotel's card, framed on a hotel's page. */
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
