import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { DeepLinkManager } from '@/core/linking/deep-link-manager';
import { takeNotificationLink } from '@/core/linking/notification-link';
import { store } from '@/core/store';
import { selectNotificationLink } from '@/core/store/app-navigation';
import { useAppSelector } from '@/core/store/hooks';

/** Opens the link of a push message, which may come before this screen is drawn or while another one is in front. */
export function usePushedLink() {
  const navigation = useNavigation();
  const isWaiting = useAppSelector(selectNotificationLink) != null;

  useEffect(() => {
    const link = isWaiting && takeNotificationLink();
    if (link) void DeepLinkManager.handle(link, navigation, store.dispatch);
  }, [isWaiting, navigation]);
}
