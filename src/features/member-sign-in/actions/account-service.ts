import type { RegisterProcess, SignedInUser, UserFav } from '@/core/records/member';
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

/** System's name for the sign-in, which wants "Android"; calls that change a member's data want "androidapp". */
const signInOs = (os: string) => os.charAt(0).toUpperCase() + os.slice(1);
const dataOs = (os: string) => `${os}app`;

function completeParams(values: SignInUpCompleteValues, signUp: RegisterProcess) {
  const { os, ...phone } = describePhone();
  return getMemberCompleteParams(values, signUp, { ...phone, os: dataOs(os) });
}

interface SignedIn {
  user: SignedInUser;
  userFavs: UserFav[];
}

/** Signs members in and changes their data. Callers show the failures. */
export const AccountService = {
  async login(memberEmail: string, memberPassword: string): Promise<SignedIn> {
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

  /** Creates a new member. */
  async register(values: SignInUpCompleteValues, signUp: RegisterProcess): Promise<SignedIn> {
    const answer = await accountAPI.register(completeParams(values, signUp));
    if (!answer?.memberId) throw new Error('The sign-up was answered without a member');
    return { user: toNewMember(values, signUp, answer), userFavs: [] };
  },

  /** Completes a member whose sign-up was never finished. */
  async updateOnMemberComplete(values: SignInUpCompleteValues, signUp: RegisterProcess): Promise<SignedIn> {
    const answer = await accountAPI.updateOnMemberComplete(completeParams(values, signUp));
    if (!answer?.user?.id) throw new Error('The completion was answered without a member');
    return { user: getLoginUserState(answer.user, signUp.memberLoginId ?? ''), userFavs: [] };
  },

  /** Replaces the whole record of a signed-in member. */
  update(record: Omit<MemberUpdateRequest, 'ip' | 'os'>) {
    const { ip, os } = describePhone();
    return accountAPI.update({ ...record, ip, os: dataOs(os) });
  },
};
