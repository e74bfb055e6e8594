/*
 * Tells product analytics and the attribution service which member the events belong to, and turns
 * that member back into a guest on logout. The e-mail digest is the user id, and its first 32
 * characters serve as property and external device id. Logout overwrites each property that
 * logUserEmail sets, so a property added there needs its place in globalClearAnalyticsOnLogout,
 * too.
 */
import { digitsOf } from '@/core/helpers/phone';
import { plainEmail } from '@/core/helpers/text';
import { attribution } from '@/platform/attribution';
import { sha256 } from '@/platform/hash';
import { productAnalytics } from '@/platform/product-analytics';

/** Connects the events with the member. E-mail and phone are sent as digests only. */

const emptyValue = ' ';

function setExternalDeviceId(id: string) {
  try {
    attribution.setExternalDeviceId(id);
  } catch {
    // Events are then sent without the member.
  }
}

export async function logUserEmail(
  email: string | undefined,
  phone: string | undefined,
  isLoyaltyMember: boolean,
  loyaltyPoint?: number,
) {
  const emailDigest = await sha256(plainEmail(email ?? ''));
  const digits = digitsOf(phone);
  // Without digits the empty text itself goes on, not a digest of it, so a missing phone doesn't
  // look like a real one.
  const phoneDigest = digits && (await sha256(digits));

  await productAnalytics.setUserId(emailDigest);
  await productAnalytics.setUserProperty('hashed_email', emailDigest.slice(0, 32));
  await productAnalytics.setUserProperty('hashed_phone_number', phoneDigest.slice(0, 32));
  await productAnalytics.setUserProperty('zv_club', String(Boolean(isLoyaltyMember)));
  // A balance of 0 is sent as "0"; only a missing one becomes empty.
  await productAnalytics.setUserProperty('zv_puan', loyaltyPoint == null ? '' : String(loyaltyPoint));
  await productAnalytics.setUserProperty('cd_user_login_status', 'logged_in');
  await productAnalytics.setDefaultParameters({ cd_user_login_status: 'logged_in' });
  setExternalDeviceId(emailDigest.slice(0, 32));
}

export async function globalClearAnalyticsOnLogout() {
  await productAnalytics.setUserId(emptyValue);
  await Promise.all(
    ['hashed_email', 'hashed_phone_number', 'zv_club', 'zv_puan'].map((name) =>
      productAnalytics.setUserProperty(name, emptyValue),
    ),
  );
  await productAnalytics.setUserProperty('cd_user_login_status', 'guest');
  await productAnalytics.setDefaultParameters({ cd_user_login_status: 'guest' });
  setExternalDeviceId(emptyValue);
}
