import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';

import { store } from '@/core/store';
import { selectRedirectTo, setRedirectTo } from '@/core/store/account';

/**
 * Forgets the page that led to the sign-in when the screen is left. One that was requested since belongs to the next
 * sign-in, for which this screen may just be closing.
 */
export function useForgottenTarget() {
  const navigation = useNavigation();
  useEffect(() => {
    const target = selectRedirectTo(store.getState());
    return navigation.addListener('beforeRemove', () => {
      if (target && selectRedirectTo(store.getState()) === target) store.dispatch(setRedirectTo(null));
    });
  }, [navigation]);
}
