import { openInTabs } from '@/core/navigation/reference';
import { selectIsLogin, selectUser, setRegisterProcessDefault } from '@/core/store/account';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';

import { MembershipInvitation } from '../../parts/sections/membership-card';

/** For guests, and for members outside the club. */
export function MembershipCard() {
  const dispatch = useAppDispatch();
  const isLogin = useAppSelector(selectIsLogin);
  const { isLoyaltyMember } = useAppSelector(selectUser);
  if (isLogin && isLoyaltyMember) return null;

  function press() {
    if (isLogin) return openInTabs('AccountStack', 'WhatIsZvClub');
    dispatch(setRegisterProcessDefault());
    openInTabs('AccountStack', 'SignInUp');
  }
  return <MembershipInvitation onPress={press} />;
}
