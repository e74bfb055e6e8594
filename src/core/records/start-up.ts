import type { CampaignDetailData } from './hotel-page';

export interface HotelMenuItem {
  name?: string;
  title?: string;
  url: string;
  image?: string;
  /** Destination of a search without a choice. */
  isDefault?: boolean;
}

export interface CategorySubmenuItem {
  id?: number | string;
  title?: string;
  /** Picture; without one the entry is a line with its number of results. */
  image?: string;
  url?: string;
  totalResult?: number;
  submenu?: CategorySubmenuItem[];
}

/** With an empty `submenu` it opens its `url`. */
export interface CategoryMenuItem {
  id: number | string;
  title?: string;
  icon?: string;
  url?: string;
  submenu?: CategorySubmenuItem[];
}

export interface HotelThemeMenuItem {
  id: number | string;
  name?: string;
  image?: string;
  url?: string;
}

export interface TourMenuItem {
  url: string;
  title: string;
  image: string;
}

/** A campaign as the checkout shows it; its conditions come with it. */
export interface ConfigCampaign extends CampaignDetailData {
  id: number | string;
  /** The text "null" means no picture. */
  image?: string;
  title?: string;
  title_color?: string;
}

export interface PublicHoliday {
  title?: string;
  subtitle?: string;
  /** Calendar days, `date` as "yyyy-MM-dd". */
  dates?: { date: string; day?: string; month: string; year: string | number }[];
}

/** A bar on top of the home screen, as the server writes it. Sizes may be texts such as "16px". */
export interface BarCounterConfig {
  /** Without one the bar isn't shown. */
  description?: string;
  buttonText?: string;
  buttonLink?: string;
  /** End of the countdown; without one there is none. */
  endAt?: string;
  styles?: {
    /** Address of a picture. */
    barBackground?: string;
    barBackgroundColor?: string;
    barTextColor?: string;
    textSize?: number | string;
    textWeight?: string;
    buttonBackground?: string;
    buttonTextColor?: string;
    buttonTextSize?: number | string;
    counterBackground?: string;
    counterTextColor?: string;
    counterTextSize?: number | string;
  };
}

/** Bar of the home screen as it is drawn. */
export interface BarCounter {
  description: string;
  buttonText?: string;
  buttonLink?: string;
  /** Milliseconds since 1970. */
  expiresAt?: number;
  backgroundImage?: string;
  backgroundColor: string;
  textColor: string;
  textSize?: number;
  textWeight: string;
  buttonBgColor?: string;
  buttonTextColor?: string;
  buttonTextSize: number;
  counterBackground?: string;
  counterTextColor?: string;
  counterTextSize?: number;
}

export interface MobileVersion {
  version?: string;
  /** "force-update" blocks the app, "info" offers the update, anything else is ignored. */
  action?: string;
}

type Amount = number | string;

/** Answer of "/home/splash". Everything may be missing. */
export interface SplashData {
  splashImage?: string;
  hotelMenu?: HotelMenuItem[];
  config?: {
    LoyaltyMinCartApp?: Amount;
    LoyaltyMaxUsablePoint?: Amount;
    LoyaltyMaxUsablePointRate?: Amount;
    LoyaltyMaxEarnPointOneBooking?: Amount;
    LoyaltyMaxEarnPointOneYear?: Amount;
    LoyaltyWelcomeBonusApp?: Amount;
    appDownloadAndroid?: string;
    appDownloadIOS?: string;
    appDownloadHuawei?: string;
  };
  campaigns?: ConfigCampaign[];
  getPublicHolidays?: PublicHoliday[];
  menu?: CategoryMenuItem[];
  hotelThemesMenu?: HotelThemeMenuItem[];
  tourMenu?: TourMenuItem[];
  barCounters?: BarCounterConfig[];
  ipAddress?: string;
  getMobileVersion?: MobileVersion[];
  /** Milliseconds that the splash stays; without it the tabs open at once. */
  splashTime?: number;
}

/** The start-up configuration as the app keeps it between launches. */
export interface AppConfig {
  loyaltyMinCart: number;
  loyaltyMaxUsablePoint: number;
  loyaltyMaxUsablePointRate: number;
  loyaltyMaxEarnPointOneBooking: number;
  loyaltyMaxEarnPointOneYear: number;
  loyaltyWelcomeBonus: Amount | undefined;
  appDownloadAndroid: string;
  appDownloadIOS: string;
  appDownloadHuawei: string;
  hotelMenu: HotelMenuItem[];
  campaigns: ConfigCampaign[];
  publicHolidays: PublicHoliday[];
  categoryMenu: CategoryMenuItem[];
  hotelThemesMenu: HotelThemeMenuItem[];
  tourMenu: TourMenuItem[];
  barCounters: BarCounterConfig[];
  ipAddress: string;
  version: string;
  os: string;
  osVersion: string;
  device: string;
  sessionId: string;
  attAllowed: boolean;
}
