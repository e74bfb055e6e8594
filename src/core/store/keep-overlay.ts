import { store } from '@/core/store';

import { selectLoader, showLoader } from './loader';

/** Shows the loading overlay, and again if somebody else hides it. Returns how to end that. */
export function keepOverlay() {
  const cover = () => {
    if (!selectLoader(store.getState())) store.dispatch(showLoader());
  };
  const stop = store.subscribe(cover);
  cover();
  return stop;
}
