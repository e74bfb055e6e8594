/*
 * Connects the sample data of the home screen, start-up and campaigns to the calls that ask for
 * them. Most answers are only read from the data modules. The newsletter is the exception: it
 * remembers addresses between calls, until `reset` forgets them.
 */
import type { CampaignConditionsAnswer } from '@/core/records/campaign';
import type { SplashData } from '@/core/records/start-up';
import { hotelThemes } from '../hotels/lookups';
import { clubRules } from '../reservation/points';
import type { Area } from '../route';
import { barCounters } from './data/bars';
import { campaignPages, categoryCampaigns, findConditions } from './data/campaign-pages';
import { campaigns } from './data/campaigns';
import { categoryMenu, hotelMenu, tourMenu } from './data/menus';
import { publicHolidays } from './holidays';
import { homePage } from './home-page';

/**
 * Holidays and bars are worked out again for each call, as they depend on the time; menus and
 * campaigns are shared constants. The limits on points come from the rules of the reservation
 * part, so that both name the same figures.
 */
export const startUp = (): SplashData => ({
  splashImage: '',
  hotelMenu,
  config: {
    LoyaltyMinCartApp: String(clubRules.minCart),
    LoyaltyMaxUsablePoint: String(clubRules.mostPoints),
    LoyaltyMaxUsablePointRate: String(clubRules.mostPercent),
    LoyaltyMaxEarnPointOneBooking: '1000',
    LoyaltyMaxEarnPointOneYear: '20000',
    LoyaltyWelcomeBonusApp: 1000,
    appDownloadAndroid: '/stores/google-play',
    appDownloadIOS: '/stores/app-store',
    appDownloadHuawei: '/stores/app-gallery',
  },
  campaigns,
  getPublicHolidays: publicHolidays(),
  menu: categoryMenu,
  hotelThemesMenu: hotelThemes,
  tourMenu,
  barCounters: barCounters(),
  // Only this machine can reach the services.
  ipAddress: '127.0.0.1',
  getMobileVersion: [],
});

const subscribers = new Set<string>();

/** The home screen, and what the app loads while it starts. */
export const home: Area = {
  routes: [
    { call: 'GET /home/splash', answer: startUp },
    { call: 'GET /home/index', answer: () => homePage() },
    {
      call: 'POST /home/newsletter',
      answer({ body }) {
        const email = String(body.email ?? '')
          .trim()
          .toLowerCase();
        if (!/^\S+@\S+\.\S+$/.test(email))
          return { isSuccess: false, resultMessage: 'Lütfen geçerli bir e-posta adresi giriniz.' };
        if (subscribers.has(email)) return { isSuccess: false, resultMessage: 'Bu e-posta adresi zaten kayıtlı.' };
        subscribers.add(email);
        return { isSuccess: true, resultMessage: 'Bültenimize kaydoldunuz. Teşekkür ederiz!' };
      },
    },
    { call: 'GET /common/category-campaign', answer: () => categoryCampaigns },
    { call: 'GET /common/new-campaign', answer: () => campaignPages },
    {
      call: 'POST /common/new-campaign-detail',
      // The url has to equal the `webLink` of a card exactly.
      answer: ({ body }): CampaignConditionsAnswer => ({ campaignDetail: findConditions(body.url) }),
    },
  ],
  // The subscribers are the only state kept here; once cleared, the same address can sign up
  // again.
  reset: () => subscribers.clear(),
};
