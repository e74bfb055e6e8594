import { devLog } from '@/core/helpers/dev-log';
import { pause } from '@/core/helpers/pause';

const PAUSE_MS = 2000;

/** The forms and all below them. A browser fetches them over the line, and asks again until they are there. */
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
