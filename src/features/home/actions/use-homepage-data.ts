import { startTransition, useEffect, useState } from 'react';

import type { HomepageData } from '@/core/records/home';
import { getHomepage } from '@/core/services/home-api';
import { showErrorMessage } from '@/core/services/messages';
import { useAppDispatch } from '@/core/store/hooks';
import { setSearchNavigation } from '@/core/store/hotel';
import { hideLoader, showLoader } from '@/core/store/loader';

/** Loads the sections below the forms. */
export function useHomepageData() {
  const dispatch = useAppDispatch();
  const [data, setData] = useState<HomepageData>();

  // The overlay lies over the whole app, so it has to go even when this screen has closed meanwhile.
  useEffect(() => {
    dispatch(showLoader());
    dispatch(setSearchNavigation(false));
    getHomepage().then((answer) => {
      dispatch(hideLoader());
      startTransition(() => setData(answer ?? {}));
    }, showErrorMessage);
  }, [dispatch]);
  return data;
}
