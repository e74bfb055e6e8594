import { logSelectPromotion, logViewPromotion } from '@/core/analytics/promotion-events';
import { getCreativeName } from '@/core/helpers/labels';
import { navigationRef } from '@/core/navigation/reference';
import { HotelSearchService } from '@/core/services/hotel-search-service';
import { store } from '@/core/store';
import { setAnalyticsListId, setAnalyticsLocationId } from '@/core/store/hotel';

/** Area of the home page with a promotion, as reports name it. */
type PromotionArea =
  'homepage_slider_banner' | 'hero_banner' | 'homepage_multi_banner' | 'homepage_tur_banner' | 'category_banner';

interface Promotion {
  name?: string;
  id?: number;
  picture?: string;
  /** Position among promotions of its kind, from 0. */
  index: number;
}

export const reportView = (area: PromotionArea, { name = '', id, picture, index }: Promotion) =>
  void logViewPromotion({ name, id, locationId: area, image: picture, index });

export const reportPress = (area: PromotionArea, { name, id, picture, index }: Promotion) =>
  void logSelectPromotion({
    promotion_name: name,
    promotion_id: String(id ?? (area === 'category_banner' ? 0 : '')),
    creative_slot: String(index + 1),
    creative_name: getCreativeName(picture),
    location_id: area,
  });

/** Tells analytics that whatever opens next was found in that list of the home page. */
export function reportListOrigin(listId: string) {
  store.dispatch(setAnalyticsListId(listId));
  store.dispatch(setAnalyticsLocationId('homepage'));
}

export const openLink = (slug = '') => void HotelSearchService.routing(slug, navigationRef);
