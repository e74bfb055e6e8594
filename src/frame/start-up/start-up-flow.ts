import { initAdjustSdk } from '@/core/linking/adjust-start';
import { askHomepageAhead } from '@/core/services/home-api';
import { HomeSplashService } from '@/core/services/home-splash-service';
import { showErrorMessage } from '@/core/services/messages';
import { store } from '@/core/store';
import { hideAlert, showErrorAlert } from '@/core/store/alert';
import { selectSplashVisible, setSplashVisible } from '@/core/store/app-navigation';
import { setConfig } from '@/core/store/config';
import { showVersionAlert } from '@/core/store/version-alert';
import { loadHomePage } from '@/features/home/screens/load-home-page';
import { watchConnection } from '@/platform/network';
import { tracking } from '@/platform/tracking';

import { toAppConfig, updatePrompt } from './start-up';

async function isTrackingAllowed() {
  const status = await tracking.getStatus();
  const answer = status === 'not-determined' ? await tracking.request() : status;
  return answer === 'authorized' || answer === 'unavailable';
}

/**
 * Leads from the splash to the tabs: waits for the network, loads the start-up data, and checks for updates. It begins
 * before anything is drawn, so that the data are on their way meanwhile.
 */
function createStartUp() {
  // The network may come and go: only the newest preparation may alert, gate or move on.
  let newest = 0;
  let timer: ReturnType<typeof setTimeout> | undefined;
  let failure: 'none' | 'raised' | 'showing' = 'none';
  let showPicture = (_address: string) => {};
  let stopWatching = () => {};
  let pagesAreReady = () => {};
  let pages: Promise<void>;

  async function prepare() {
    const own = ++newest;
    const isNewest = () => own === newest;
    clearTimeout(timer);
    failure = 'none';
    try {
      const attAllowed = await isTrackingAllowed();
      initAdjustSdk();
      const [data] = await Promise.all([HomeSplashService.getSplashData(), pages]);
      if (!isNewest()) return;
      if (data.splashImage) showPicture(data.splashImage);
      store.dispatch(setConfig(toAppConfig(data, attAllowed)));

      const prompt = updatePrompt(data.getMobileVersion);
      if (prompt) store.dispatch(showVersionAlert(prompt));
      if (prompt?.type === 'force') return;
      askHomepageAhead();
      void loadHomePage();

      // The root stack then begins with the tabs.
      const open = () => isNewest() && store.dispatch(setSplashVisible(false));
      if (data.splashTime === undefined) open();
      else timer = setTimeout(open, data.splashTime);
    } catch (error) {
      if (!isNewest()) return;
      failure = 'raised';
      showErrorMessage(error);
    }
  }

  return {
    /** Only while the splash shows: the system may close the app's window and open another. */
    begin() {
      if (!selectSplashVisible(store.getState())) return;
      pages = new Promise((resolve) => (pagesAreReady = resolve));
      stopWatching = watchConnection((isConnected) => {
        if (isConnected) {
          store.dispatch(hideAlert());
          void prepare();
        } else {
          store.dispatch(showErrorAlert('Lütfen internet bağlantınızı kontrol ediniz.'));
        }
      });
    },
    /** Called when pages can be opened. */
    pagesAreReady: () => pagesAreReady(),
    /** `picture` shows the agency's own picture. Returns how to end the start. */
    show(picture: (address: string) => void) {
      showPicture = picture;
      return () => {
        newest++;
        clearTimeout(timer);
        stopWatching();
      };
    },
    /** Closing the alert of a failed start tries again: there is nothing else to press on the splash. */
    alertChanged(isShowing: boolean) {
      if (isShowing && failure === 'raised') failure = 'showing';
      if (!isShowing && failure === 'showing') void prepare();
    },
  };
}

export const startUp = createStartUp();
