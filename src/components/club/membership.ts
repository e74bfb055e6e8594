/*
 * Sends a member's joining or leaving to the account service and writes the result into the store.
 * Both ways share `changeMembership` and hand it what differs: how the answer is read, the success
 * text and an optional callback. The store changes only after the request has succeeded, the
 * answer has been read and the same member is found still signed in. A failure along that way is
 * shown as a message and not passed on to the caller.
 */
import type { LoyaltyUpdateResult } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { Failure } from '@/core/services/failures';
import { showErrorMessage, showSuccessMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { selectIsSignedIn, selectUser, updateAccountUser } from '@/core/store/account';
import { hideLoader, showLoader } from '@/core/store/loader';

interface Change {
  isJoining: boolean;
  /** What the member's record says from then on. */
  read: (answer?: LoyaltyUpdateResult) => Parameters<typeof updateAccountUser>[0];
  /** Called once that is stored. */
  then?: () => void;
  success: string;
}

/** Sends what the member has confirmed with a code, and tells how it went, wherever the member is by then. */
async function changeMembership(otpCode: string, { isJoining, read, then, success }: Change) {
  // Taken before the request, so that `memberId` can be checked against whoever is signed in
  // afterwards.
  const { memberId, memberLoginId, phoneNumber, email } = selectUser(store.getState());
  store.dispatch(showLoader());
  try {
    const answer = await accountAPI.updateLoyaltyMember({
      memberId,
      memberLoginId,
      phoneNumber,
      email,
      isLoyaltyMember: isJoining,
      otpCode,
      os: 'os',
      ip: '1.2.2.3',
    });
    const change = read(answer);
    // The answer is dropped if that member has gone. No message follows here, so the loader is
    // hidden by hand.
    if (!selectIsSignedIn(store.getState(), memberId)) return void store.dispatch(hideLoader());
    store.dispatch(updateAccountUser(change));
    then?.();
    showSuccessMessage(success);
  } catch (failure) {
    showErrorMessage(failure);
  }
}

export const joinClub = (otpCode: string, afterCompleted?: () => void) =>
  changeMembership(otpCode, {
    isJoining: true,
    read(answer) {
      // Throwing here keeps the store unchanged, since `read` runs before the update.
      if (!answer?.user) throw new Error('The club answered without a member');
      const { isLoyaltyMember, loyaltyMemberId = 0 } = answer.user;
      if (isLoyaltyMember !== true) throw new Failure('app', 'VA Rude üyeliğiniz aktif edilemedi.');
      return { isLoyaltyMember, loyaltyMemberId };
    },
    then: afterCompleted,
    success: 'VA Rude üyeliğiniz başarıyla aktif edildi.',
  });

export const leaveClub = (otpCode: string, afterCompleted?: () => void) =>
  changeMembership(otpCode, {
    isJoining: false,
    // Does not look at the answer: a request that went through counts as done. The points are
    // cleared along with the membership.
    read: () => ({ isLoyaltyMember: false, loyaltyMemberId: 0, loyaltyPoint: 0, loyaltyDraftPoint: 0 }),
    then: afterCompleted,
    success: 'VA Rude üyeliğiniz başarıyla sonlandırıldı.',
  });
