/** "/hotel/winter-hotel" answers the guide to all ski centres, or one resort when it is asked for a `screen`. */

export interface WinterBannerEntry {
  mobileImage?: string;
  /** HTML, like `content`. */
  title?: string;
  content?: string;
}

export interface SnowDepthEntry {
  /** The centre's name. */
  merkezAd?: string;
  /** Centimetres of snow. */
  karYukseklik?: number;
}

/** A hotel has either the first or the second name of each pair, or both. */
export interface WinterHotelEntry {
  url?: string;
  title?: string;
  HotelName?: string;
  /** With "{Resolution}" where the size belongs. */
  image?: string;
  PhotoURL?: string;
  score?: number | string;
  Score?: number | string;
  city?: string;
  CityName?: string;
  area?: string;
  AreaName?: string;
}

export interface WinterHotelsData {
  /** The first entry counts, as in `content`. */
  bannerData?: WinterBannerEntry[];
  metricData?: { mgmData?: Record<string, SnowDepthEntry> };
  slideData?: { title?: string; content?: { hotelData?: WinterHotelEntry[] }[] };
}

/** The forecast for the fifth day: degrees, and km/h of wind. */
export interface SkiForecastEntry {
  enDusukGun5?: number;
  enYuksekGun5?: number;
  ruzgarHizGun5?: number;
}

export interface SkiResortData {
  bannerData?: WinterBannerEntry[];
  metricData?: {
    /** The first entry counts. */
    mgm_data?: Record<string, SkiForecastEntry>;
    /** Metres. */
    peak?: number;
    track_qty?: number;
    camera_qty?: number;
  };
}

/** The resort lies one level deeper than the guide. */
export type WinterHotelsAnswer = WinterHotelsData & { data?: SkiResortData };
