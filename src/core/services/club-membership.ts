import type { AccountUser } from '@/core/records/member';
import { store } from '@/core/store';
import { updateAccountUser } from '@/core/store/account';

import { accountAPI } from './account-api';
import { Failure } from './failures';
import { changeMember } from './member-change';

/** `otpCode` is the code that the member has just confirmed. */
const send = (isLoyaltyMember: boolean, otpCode: string) => (member: AccountUser) => {
  const { memberId, memberLoginId, phoneNumber, email } = member;
  const ids = { memberId, memberLoginId, phoneNumber, email };
  return accountAPI.updateLoyaltyMember({ ...ids, isLoyaltyMember, otpCode, os: 'os', ip: '1.2.2.3' });
};

export const joinClub = (otpCode: string, afterCompleted?: () => void) =>
  changeMember({
    ask: send(true, otpCode),
    onDone(answer) {
      if (!answer?.user) throw new Error('The club answered without a member');
      const { isLoyaltyMember, loyaltyMemberId = 0 } = answer.user;
      if (Number(isLoyaltyMember) !== 1) throw new Failure('app', 'VA Rude üyeliğiniz aktif edilemedi.');
      store.dispatch(updateAccountUser({ isLoyaltyMember: true, loyaltyMemberId }));
      afterCompleted?.();
    },
    success: 'VA Rude üyeliğiniz başarıyla aktif edildi.',
  });

/** Ends the membership, which costs all points. */
export const leaveClub = (otpCode: string, afterCompleted: () => void) =>
  changeMember({
    ask: send(false, otpCode),
    onDone() {
      const none = { loyaltyMemberId: 0, loyaltyPoint: 0, loyaltyDraftPoint: 0 };
      store.dispatch(updateAccountUser({ isLoyaltyMember: false, ...none }));
      afterCompleted();
    },
    success: 'VA Rude üyeliğiniz başarıyla sonlandırıldı.',
  });
