import { useFocusEffect, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useCallback } from 'react';

import type { AccountStackRoutes } from '@/core/navigation/routes';
import { store } from '@/core/store';
import { selectAccountRegisterProcess, selectIsLogin, setRegisterProcess } from '@/core/store/account';
import { useAppSelector } from '@/core/store/hooks';

import { walk, type RoadEvent, type RoadScreen } from '../logic/road';

/** What a screen of the road knows of it, and how it tells what has happened: that leads to the next screen. */
export function useRoad(screen: RoadScreen) {
  const navigation = useNavigation<NativeStackNavigationProp<AccountStackRoutes>>();

  const tell = useCallback(
    (event: RoadEvent) => {
      const { road, next } = walk(selectAccountRegisterProcess(store.getState()), event);
      store.dispatch(setRegisterProcess(road));
      // An answer that comes late calls nobody back from another tab.
      if (!next || !navigation.isFocused()) return;
      if (next === 'AccountMain') navigation.popToTop();
      // A screen that is open is returned to.
      else navigation.navigate(next, undefined, { pop: true });
    },
    [navigation],
  );

  useFocusEffect(
    useCallback(() => {
      if (!selectIsLogin(store.getState())) tell({ type: 'shown', screen });
    }, [tell, screen]),
  );

  return { road: useAppSelector(selectAccountRegisterProcess), tell };
}
