/**
 * Answer of "/home/index". Every list may be missing, and so may most of what its entries say.
 * Colours are CSS colours; `webLink`, `slug` and `bannerWebLink` are slugs or addresses of the web site.
 */
export interface HomepageData {
  homepageInfoCard?: HomepageInfoCard[];
  homepageOpportunitySlide?: HomepageOpportunitySlide[];
  homepageOpportunityCard?: HomepageOpportunityCard[];
  homepageSummerOpportunityCategory?: OpportunityCategory[];
  /** Spelled with a capital, unlike the others. */
  HomepageTourCategoryResource?: HomepageTourCategory[];
  /** The first entry counts. */
  homepageTourArea?: HomepageTourArea[];
  /** The first entry counts. */
  homepageUndecidedArea?: HomepageUndecidedArea[];
}

export interface HomepageInfoCard {
  id?: number;
  title?: string;
  titlePlain?: string;
  subtitlePlain?: string;
  icon?: string;
  webLink?: string;
}

export interface HomepageOpportunitySlide {
  id?: number;
  /** HTML, like `subtitle` and `titleBadgeText`. */
  title?: string;
  titlePlain?: string;
  subtitle?: string;
  /** Used instead of `image` when present. */
  mobileImage?: string;
  image?: string;
  bgColor?: string;
  buttonText?: string;
  buttonBgColor?: string;
  buttonTextColor?: string;
  titleBadgeText?: string;
  titleBadgeColor?: string;
  titleBadgeBg?: string;
  webLink?: string;
}

export interface HomepageOpportunityCard {
  id?: number;
  /** HTML */
  title?: string;
  image?: string;
  buttonText?: string;
  buttonBgColor?: string;
  buttonTextColor?: string;
  webLink?: string;
}

/** The category "Son Gezdiğiniz Oteller" shows the hotels last viewed on the phone instead of `hotels`. */
export interface OpportunityCategory {
  id: number;
  title?: string;
  webLink?: string;
  hotels?: HomeHotel[];
}

export interface HomeHotel {
  id?: number | string;
  hotelId?: number | string;
  title?: string;
  hotelName?: string;
  photoUrl?: string;
  /** A text may have a decimal comma. */
  score?: number | string;
  scoreText?: string;
  city?: string;
  areaName?: string;
  mealTypeDesc?: string;
  isPremium?: boolean;
  IsPremium?: boolean;
  price?: number;
  posterPrice?: number;
  quota?: number;
  [key: string]: unknown;
}

export interface HomepageTourArea {
  titleApp?: string;
  bgColor?: string;
}

export interface HomepageTourCategory {
  id?: number;
  title?: string;
  titlePlain?: string;
  bannerImage?: string;
  bannerTitlePlain?: string;
  bannerTitleColor?: string;
  bannerSubtitlePlain?: string;
  bannerSubtitleColor?: string;
  bannerButtonText?: string;
  bannerButtonBgColor?: string;
  bannerButtonTextColor?: string;
  bannerWebLink?: string;
  /** HTML */
  bannerBadge?: string;
  bannerBadgeColor?: string;
  /** Only "y" shows the badge. */
  showBannerBadge?: string;
}

export interface HomepageUndecidedArea {
  title?: string;
  subtitle?: string;
  titleColor?: string;
  subtitleColor?: string;
  bgColor?: string;
  content?: HotelTypeCard[];
}

export interface HotelTypeCard {
  id?: number;
  title?: string;
  image?: string;
  /** Number of hotels that its page lists. */
  resultCount?: number;
  slug?: string;
}
