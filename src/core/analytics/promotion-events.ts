/*
 * Turns a banner that was seen or chosen into a promotion event: a view is built from the banner's
 * fields, with index 0 sent as slot "1", while a choice passes its parameters on unchanged.
 */
import { getCreativeName } from '@/core/helpers/labels';

import { logEvent, type Params } from './log-event';

export interface PromotionView {
  name: string;
  id?: string | number;
  locationId: string;
  image?: string;
  /** Position of the banner, from 0. */
  index: number;
}

export const logViewPromotion = ({ name, id, locationId, image, index }: PromotionView) =>
  logEvent('view_promotion', {
    promotion_name: name,
    promotion_id: String(id ?? ''),
    creative_slot: String(index + 1),
    creative_name: getCreativeName(image),
    location_id: locationId,
  });

export const logSelectPromotion = (params: Params) => logEvent('select_promotion', params);
