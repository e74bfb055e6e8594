import { useState } from 'react';

import { ZvClubMemberModal } from '@/components/club/zv-club-member-modal';
import { openInTabs } from '@/core/navigation/reference';
import { store } from '@/core/store';
import { selectIsLogin, selectUser, setRegisterProcessDefault } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { MembershipInvitation } from '../../parts/sections/membership-card';

/** Invitation for guests, and for members outside the club. */
export function MembershipCard() {
  const isLogin = useAppSelector(selectIsLogin);
  const user = useAppSelector(selectUser);
  const [isJoining, setIsJoining] = useState(false);

  function press() {
    if (isLogin) return setIsJoining(true);
    store.dispatch(setRegisterProcessDefault());
    openInTabs('AccountStack', 'SignInUp');
  }
  return (
    <>
      <MembershipInvitation onPress={press} />
      {isLogin && <ZvClubMemberModal modalVisible={isJoining} setModalVisible={setIsJoining} user={user} />}
    </>
  );
}
