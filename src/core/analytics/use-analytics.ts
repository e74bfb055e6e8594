import { productAnalytics } from '@/platform/product-analytics';

import { sendAdjustEvent } from './adjust-events';
import { globalClearAnalyticsOnLogout, logUserEmail } from './identity';
import { logAddToWishlist, logHomepageHotelSelectItem, logHotelSelectItem, logViewItemList } from './list-events';
import { logEvent, type Params } from './log-event';
import { logSelectPromotion, logViewPromotion } from './promotion-events';
import {
  logAddPaymentInfo,
  logAddShippingInfo,
  logAddToCart,
  logBeginCheckout,
  logPurchase,
  logRemoveFromCart,
  logViewCart,
  logViewItem,
} from './room-events';

const memberEvent = (name: 'login' | 'sign_up') => async (params: { method?: string } & Params) => {
  await logEvent(name, { cd_user_login_status: 'logged_in', ...params });
  sendAdjustEvent(name, { method: params.method });
};

function setConsent(ad: boolean, analytics = ad, functionality = ad) {
  return productAnalytics.setConsent({
    ad_storage: ad,
    ad_user_data: ad,
    ad_personalization: ad,
    analytics_storage: analytics,
    functionality_storage: functionality,
    personalization_storage: functionality,
    security_storage: ad && analytics && functionality,
  });
}

const operations = {
  logAddToWishlist,
  logAddToCart,
  logRemoveFromCart,
  logViewCart,
  logBeginCheckout,
  logAddShippingInfo,
  logAddPaymentInfo,
  logPurchase,
  logViewItem,
  logViewItemList,
  logHotelSelectItem,
  logHomepageHotelSelectItem,
  logViewPromotion,
  logSelectPromotion,
  logLogin: memberEvent('login'),
  logSignUp: memberEvent('sign_up'),
  logUserEmail,
  logEvent,
  setConsent,
  clearAnalyticsOnLogout: globalClearAnalyticsOnLogout,
};

/** Reports of the screens. They read the store when they are called, so any number of callers is cheap. */
export const useAnalytics = () => operations;
