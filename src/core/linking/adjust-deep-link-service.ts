import { settings } from '@/core/settings';
import { attribution } from '@/platform/attribution';

import { accountPage } from './deep-link-manager';

/** Where a link came from: it launched the app, was opened while it ran, or was followed before the app was installed. */
export type DeepLinkSource = 'COLD_START' | 'URL_EVENT' | 'DEFERRED';

type Done = (link: string, how: { source: DeepLinkSource; resolved: boolean }) => void;

const options = {
  enabled: true,
  resolveShortLinks: true,
  dedupeWindowMs: 2000,
  shouldResolve: (link: string) =>
    [settings.SHORT_LINK_DOMAIN, ...settings.SHORT_LINK_MARKERS].some((marker) =>
      link.toLowerCase().includes(marker.toLowerCase()),
    ),
};

let lastUrl = '';
let lastTs = 0;

/** The system may deliver one link twice, as launch link and as an opened one. */
function isRepeat(link: string) {
  const now = Date.now();
  if (link === lastUrl && now - lastTs < options.dedupeWindowMs) return true;
  lastUrl = link;
  lastTs = now;
  return false;
}

/**
 * Tells the attribution service of each link, and asks it where a short one leads. Links to account pages hold the key to
 * an account or a payment, so it hears nothing of them.
 */
export const AdjustDeepLinkService = {
  configure(changes: Partial<typeof options>) {
    Object.assign(options, changes);
  },
  setEnabled(enabled: boolean) {
    options.enabled = enabled;
  },
  isEnabled: () => options.enabled,

  /** Calls `done` once, now or later; never for an empty or a repeated link. */
  handle(url: string, source: DeepLinkSource, done: Done) {
    const link = url.trim();
    if (!link || isRepeat(link)) return;
    const goOn = () => done(link, { source, resolved: false });

    if (!options.enabled || accountPage(link)) {
      goOn();
    } else if (options.resolveShortLinks && options.shouldResolve(link)) {
      attribution
        .resolveLink(link)
        .then((target) => (target ? done(target, { source, resolved: true }) : goOn()), goOn);
    } else {
      try {
        attribution.reportLink(link);
      } catch {
        // A link that can't be reported opens all the same.
      }
      goOn();
    }
  },
};
