import { devLog } from '@/core/helpers/dev-log';
import { pause } from '@/core/helpers/pause';

const PAUSE_MS = 2000;

/** Loads the code of the home page. A browser fetches it over the network, and tries until it has it. */
export async function loadHomePage() {
  for (;;) {
    try {
      return await import('./home-page');
    } catch (error) {
      devLog('The home page could not be loaded:', error);
      await pause(PAUSE_MS);
    }
  }
}
