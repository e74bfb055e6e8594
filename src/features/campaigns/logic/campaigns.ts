import { colors } from '@/components/colors';
import type { SheetCampaign } from '@/components/hotel/campaign-sheet';
import type { CampaignCard, CampaignConditionsDetail, CampaignsData, CampaignShowType } from '@/core/records/campaign';
import { settings } from '@/core/settings';

/** Campaigns of a kind; without one all of them. */
export const campaignsOf = ({ campaignsData = [] }: CampaignsData, showType?: CampaignShowType) =>
  campaignsData.filter((campaign) => showType === undefined || campaign.showType === showType);

export function conditionsPicture({ image }: CampaignConditionsDetail) {
  return !image || image.startsWith('http') ? image : `${settings.CAMPAIGN_IMAGE_BASE_URL}/${image}`;
}

/** Colours of a card: one, or several for a gradient. */
export const cardColors = ({ cardBg = [] }: CampaignCard): [string, ...string[]] => {
  const [first = '#782b90', ...others] = cardBg;
  return [first, ...others];
};

/** The campaign as the sheet of the hotel list's banners shows it. */
export function mapToCampaignBannerData(campaign: CampaignCard): SheetCampaign {
  const { categoryId = '', cardBg = [], cardImage, cardTitle, titleColor, description, content } = campaign;
  const [first, second] = cardBg;
  return {
    id: categoryId,
    type: 'mixBanner',
    order: campaign.order,
    image: cardImage,
    link: campaign.buttonUrl ?? '',
    popupTitle: cardTitle,
    tooltipTitlePlain: cardTitle,
    html: description || content || '',
    // A single colour is not used for the sheet.
    popupColor1: second && first,
    popupColor2: second,
    popupTextColor: titleColor || (second ? colors.white : colors.ink),
  };
}

/** List that an action button leads to; other addresses open outside the app. */
export function listBehind(address: string) {
  if (/\/(yurtici|yurtdisi)-oteller/.test(address)) return 'HotelListScreen';
  return address.includes('/turlar') ? 'TourList' : undefined;
}
