/*
 * Loads the history of the member's points behind a loading overlay and splits it into earned and
 * spent.
 */
import { wantAnswer } from '@/core/helpers/read-answer';
import { accountAPI } from '@/core/services/account-api';
import { useLoad } from '@/core/services/use-request';
import { STARTED_AT } from '@/core/settings';
import { store } from '@/core/store';
import { selectUser } from '@/core/store/account';
import { useLoadingOverlay } from '@/core/store/use-loading-overlay';

import { pointsPeriod } from '../logic/points-period';

/** The member's points, earned and spent. */
export function usePoints() {
  const { data, isBusy } = useLoad((signal) => {
    // Read when the request runs, so the hook itself doesn't subscribe to the user.
    const { memberId, memberLoginId, loyaltyMemberId } = selectUser(store.getState());
    const ids = { memberId: String(memberId), memberLoginId, loyaltyMemberId };
    return accountAPI.getLoyaltyPoints({ ...ids, ...pointsPeriod(new Date(STARTED_AT)) }, signal);
  }, wantAnswer);
  useLoadingOverlay(isBusy);
  // A `plus` of 1 or "1" means earned. Any other value, even a missing one, counts as spent, so
  // each row lands in exactly one list.
  return {
    isBusy,
    /** Undefined until they have been loaded, like `used`. */
    earned: data?.filter(({ plus }) => Number(plus) === 1),
    used: data?.filter(({ plus }) => Number(plus) !== 1),
  };
}
