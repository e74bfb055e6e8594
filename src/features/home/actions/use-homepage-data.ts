import { useEffect } from 'react';

import { getHomepage } from '@/core/services/home-api';
import { showErrorMessage } from '@/core/services/messages';
import { setSplashVisible } from '@/core/store/app-navigation';
import { useAppDispatch } from '@/core/store/hooks';
import { setSearchNavigation } from '@/core/store/hotel';
import { hideLoader, showLoader } from '@/core/store/loader';

/** Ends the splash and loads the home page. Its sections, still to come below the forms, will show the answer. */
export function useHomepageData() {
  const dispatch = useAppDispatch();

  // The overlay lies over the whole app, so it has to go even when this screen has closed meanwhile.
  useEffect(() => {
    dispatch(showLoader());
    dispatch(setSplashVisible(false));
    dispatch(setSearchNavigation(false));
    getHomepage().then(() => dispatch(hideLoader()), showErrorMessage);
  }, [dispatch]);
}
