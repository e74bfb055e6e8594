import { startTransition, useEffect, useState } from 'react';

import type { HomepageData } from '@/core/records/home';
import { getHomepage } from '@/core/services/home-api';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { setSearchNavigation } from '@/core/store/hotel';
import { hideLoader, showLoader } from '@/core/store/loader';

/** Loads the sections below the forms. */
export function useHomepageData() {
  const [data, setData] = useState<HomepageData>();

  // The overlay lies over the whole app, so it has to go even when this screen has closed meanwhile.
  useEffect(() => {
    store.dispatch(showLoader());
    store.dispatch(setSearchNavigation(false));
    getHomepage().then((answer) => {
      store.dispatch(hideLoader());
      startTransition(() => setData(answer ?? {}));
    }, showErrorMessage);
  }, []);
  return data;
}
