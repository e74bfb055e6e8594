import { AdjustDeepLinkService, type DeepLinkSource } from './adjust-deep-link-service';

const RETRY_MS = 50;

interface LinkIntakeTasks {
  /** False while the splash shows or the navigation isn't there yet. */
  canRoute(): boolean;
  /** Opens a link. Never fails. */
  route(link: string): Promise<void>;
}

/**
 * Takes links as they come and routes one at a time. At most one waits, and the newest wins, even over an older
 * short link whose target arrives only now.
 */
export function createLinkIntake({ canRoute, route }: LinkIntakeTasks) {
  let accepted = 0;
  let newestReady = 0;
  let pending: string | undefined;
  let isBusy = false;
  let retry: ReturnType<typeof setTimeout> | undefined;

  async function flushPendingUrl() {
    clearTimeout(retry);
    if (isBusy || !pending) return;
    if (!canRoute()) {
      retry = setTimeout(flushPendingUrl, RETRY_MS);
      return;
    }
    const link = pending;
    pending = undefined;
    isBusy = true;
    await route(link);
    isBusy = false;
    void flushPendingUrl();
  }

  function open(link: string, order: number) {
    if (order < newestReady) return;
    newestReady = order;
    pending = link;
    void flushPendingUrl();
  }

  return {
    handleDeepLinkSafely(text: string, source: DeepLinkSource) {
      const order = ++accepted;
      AdjustDeepLinkService.handle(text, source, (link) => open(link, order));
    },
    /** For the link of a push message, of which the attribution service isn't told. */
    openPushed: (link: string) => open(link, ++accepted),
    stop() {
      pending = undefined;
      clearTimeout(retry);
    },
  };
}
