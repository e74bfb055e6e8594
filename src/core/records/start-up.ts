export interface HotelMenuItem {
  name?: string;
  title?: string;
  url: string;
  image?: string;
  /** The destination that a search without a choice takes. */
  isDefault?: boolean;
}

export interface CategorySubmenuItem {
  id: number | string;
  title: string;
  image?: string;
  url: string;
  totalResult?: number;
  submenu?: CategorySubmenuItem[];
}

export interface CategoryMenuItem {
  id: number | string;
  title: string;
  icon: string;
  url: string;
  submenu: CategorySubmenuItem[];
}

export interface HotelThemeMenuItem {
  id: number | string;
  image: string;
  name: string;
  url: string;
}

export interface TourMenuItem {
  url: string;
  title: string;
  image: string;
}

export interface ConfigCampaign {
  id: number | string;
  /** The text "null" means no picture. */
  image: string;
  title: string;
  title_color?: string;
  [detail: string]: unknown;
}

export interface PublicHoliday {
  title: string;
  subtitle?: string;
  dates: { date: string; day?: string; month: string; year: string | number }[];
}

export interface BarCounterConfig {
  description: string;
  buttonText?: string;
  buttonLink?: string;
  endAt: string;
  styles?: {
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

export interface MobileVersion {
  version: string;
  /** "force-update" blocks the app, "info" offers the update, anything else is ignored. */
  action: string;
}

type Amount = number | string | null;

/** Answer of "/home/splash". Everything may be missing. */
export interface SplashData {
  splashImage?: string;
  hotelMenu?: HotelMenuItem[] | null;
  config?: {
    LoyaltyMinCartApp?: Amount;
    LoyaltyMaxUsablePoint?: Amount;
    LoyaltyMaxUsablePointRate?: Amount;
    LoyaltyMaxEarnPointOneBooking?: Amount;
    LoyaltyMaxEarnPointOneYear?: Amount;
    LoyaltyWelcomeBonusApp?: Amount;
    appDownloadAndroid?: string | null;
    appDownloadIOS?: string | null;
    appDownloadHuawei?: string | null;
  } | null;
  campaigns?: ConfigCampaign[] | null;
  getPublicHolidays?: PublicHoliday[] | null;
  menu?: CategoryMenuItem[] | null;
  hotelThemesMenu?: HotelThemeMenuItem[] | null;
  tourMenu?: TourMenuItem[] | null;
  barCounters?: BarCounterConfig[] | null;
  ipAddress?: string | null;
  getMobileVersion?: MobileVersion[] | null;
  splashTime?: number | null;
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
