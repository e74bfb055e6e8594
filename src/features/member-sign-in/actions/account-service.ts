import type { RegisterProcess, SignedInUser } from '@/core/records/member';
import type { MemberUpdateRequest } from '@/core/records/member-calls';
import { accountAPI } from '@/core/services/account-api';
import { store } from '@/core/store';
import { selectConfig } from '@/core/store/config';

import { getMemberCompleteParams } from '../logic/complete-params';
import { getLoginUserState, readFavourites, toNewMember } from '../logic/member-record';
import type { SignInUpCompleteValues } from '../logic/sign-up-form';

function describePhone() {
  const { ipAddress, os, device } = selectConfig(store.getState());
  return { ip: ipAddress || '127.0.0.1', os: os || 'android', device: device || 'Mobile' };
}

/** The sign-in wants "Android", what changes a member's data "androidapp". */
const signInOs = (os: string) => os.charAt(0).toUpperCase() + os.slice(1);
const dataOs = (os: string) => `${os}app`;

function completeParams(values: SignInUpCompleteValues, road: RegisterProcess) {
  const { os, ...phone } = describePhone();
  return getMemberCompleteParams(values, road, { ...phone, os: dataOs(os) });
}

/** Signs members in and changes their data. Failures are left to the caller to tell. */
export const AccountService = {
  async login(memberEmail: string, memberPassword: string) {
    const { os, ...phone } = describePhone();
    const answer = await accountAPI.login({
      memberEmail,
      memberPassword,
      ...phone,
      os: signInOs(os),
      browser: 'App',
      sessionId: selectConfig(store.getState()).sessionId || '',
      OTP: false,
      password: true,
      channel: 'App',
    });
    const { user, securityId, favorites } = answer ?? {};
    // Nobody is signed in without a record and a credential.
    if (!user?.id || !securityId) throw new Error('The sign-in was answered without a member');
    return { user: getLoginUserState(user, securityId), userFavs: readFavourites(favorites) };
  },

  /** A new member. */
  async register(values: SignInUpCompleteValues, road: RegisterProcess): Promise<SignedInUser> {
    const answer = await accountAPI.register(completeParams(values, road));
    if (!answer?.memberId) throw new Error('The sign-up was answered without a member');
    return toNewMember(values, road, answer);
  },

  /** A member whose sign-up was never finished. */
  async updateOnMemberComplete(values: SignInUpCompleteValues, road: RegisterProcess): Promise<SignedInUser> {
    const answer = await accountAPI.updateOnMemberComplete(completeParams(values, road));
    if (!answer?.user?.id) throw new Error('The completion was answered without a member');
    return getLoginUserState(answer.user, road.memberLoginId ?? '');
  },

  /** Replaces the whole record of a signed-in member. */
  update(record: Omit<MemberUpdateRequest, 'ip' | 'os'>) {
    const { ip, os } = describePhone();
    return accountAPI.update({ ...record, ip, os: dataOs(os) });
  },
};
