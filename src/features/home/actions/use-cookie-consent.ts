import { useAnalytics } from '@/core/analytics/use-analytics';
import { devLog } from '@/core/helpers/dev-log';
import { openInTabs } from '@/core/navigation/reference';
import { storage } from '@/platform/storage';

export interface CookieChoice {
  performance: boolean;
  operational: boolean;
  advert: boolean;
}

/** Passes a choice on only once it is stored: if that fails, the screen stays as it is. */
export function useCookieConsent() {
  const { setConsent } = useAnalytics();

  async function decide(write: () => Promise<void>, ...consent: Parameters<typeof setConsent>) {
    try {
      await write();
    } catch (error) {
      devLog('The cookie preferences could not be kept:', error);
      return;
    }
    void setConsent(...consent);
    openInTabs('Home');
  }

  return {
    allowAll: () => decide(() => storage.setItem('userConsent', 'yes'), true),
    keep: ({ performance, operational, advert }: CookieChoice) =>
      decide(
        async () => {
          await storage.setItem('userConsent', 'manage');
          const record = { required: true, performance, operational, advert };
          await storage.setItem('userCookies', JSON.stringify(record));
        },
        advert,
        performance,
        operational,
      ),
  };
}
