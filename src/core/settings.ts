import { Platform } from 'react-native';

/*
 * Everything that differs between builds. `.env.example` tells what each setting is for.
 * Expo puts the values in while bundling, so each name has to be written out.
 */

const isBrowser = Platform.OS === 'web' && typeof window !== 'undefined';

/** The local services of `npm start`, which its page talks to whatever else is set. */
const started = isBrowser && process.env.EXPO_PUBLIC_BROWSER_SERVICES;

/** This machine as seen by the Android emulator, and by the iPhone simulator. */
const thisMachine = Platform.OS === 'android' ? 'http://10.0.2.2:4010' : 'http://localhost:4010';

const withoutSlash = (text: string) => text.replace(/\/+$/, '');

const onPhones = withoutSlash(process.env.EXPO_PUBLIC_PHONE_SERVICES || thisMachine);

const local = isBrowser ? started || window.location.origin : onPhones;

/** An address of this build, or a path of the local services. */
const address = (set: string | undefined, path = '') => (!started && set) || local + path;

/** An address to which the app adds paths. */
const base = (set: string | undefined, path?: string) => withoutSlash(address(set, path));

const site = base(process.env.EXPO_PUBLIC_RUVUR_BACKREF);

/** A telephone number whose groups stay together. */
const onOneLine = (number: string) => number.replace(/ /g, '\u00a0');

export const settings = {
  /** The local services, where phones find them. */
  PHONE_SERVICES: onPhones,
  APP_API_URL: base(process.env.EXPO_PUBLIC_APP_API_URL, '/api/v2/mobile'),
  GTC_API_URL: base(process.env.EXPO_PUBLIC_GTC_API_URL, '/gtc'),
  AGENCY_ID: process.env.EXPO_PUBLIC_AGENCY_ID || '00000000-0000-4000-8000-000000000000',
  AGENCY_PASSWORD: process.env.EXPO_PUBLIC_AGENCY_PASSWORD || 'local-agency',
  /** The web site: legal pages, account pages, shared links. No slash at its end. */
  RUVUR_BACKREF: site,
  /** Without "www.", so that links are known with and without it. */
  SITE_DOMAIN: (process.env.EXPO_PUBLIC_SITE_DOMAIN || site).replace(/^(https?:\/\/)?(www\.)?/, ''),
  /** The company that consents and contracts name. */
  LEGAL_NAME: process.env.EXPO_PUBLIC_LEGAL_NAME || 'Zentravoya Turizm A.Ş.',
  /** The season's campaign, as travellers know it. */
  CAMPAIGN_NAME: process.env.EXPO_PUBLIC_CAMPAIGN_NAME || 'Erken Rezervasyon Fırsatları',
  ASSET_URL: `${base(process.env.EXPO_PUBLIC_ASSET_URL, '/images/airlines/s')}/`,
  HOTEL_IMAGE_HOST: base(process.env.EXPO_PUBLIC_HOTEL_IMAGE_HOST, '/images'),
  TOUR_IMAGE_HOST: base(process.env.EXPO_PUBLIC_TOUR_IMAGE_HOST || process.env.EXPO_PUBLIC_HOTEL_IMAGE_HOST, '/images'),
  DEFAULT_HOTEL_PHOTO: process.env.EXPO_PUBLIC_DEFAULT_HOTEL_PHOTO || 'default-hotel.jpg',
  NEARBY_PICTURE: address(process.env.EXPO_PUBLIC_NEARBY_PICTURE, '/images/menu/koy-yakinimdaki'),
  /** Scheme and host alone: campaigns name their pictures by whole paths. */
  CAMPAIGN_IMAGE_BASE_URL: base(process.env.EXPO_PUBLIC_CAMPAIGN_IMAGE_BASE_URL),
  /** Picture for a hotel's highlight that has none of its own. */
  HIGHLIGHT_PICTURE: address(process.env.EXPO_PUBLIC_HIGHLIGHT_PICTURE, '/images/logos/one-cikan'),

  /** The outside video service: its two domains, its player and its pictures. */
  VIDEO_DOMAIN: process.env.EXPO_PUBLIC_VIDEO_DOMAIN || 'video.example',
  VIDEO_SHORT_DOMAIN: process.env.EXPO_PUBLIC_VIDEO_SHORT_DOMAIN || 'vid.example',
  VIDEO_PLAYER_URL: `${base(process.env.EXPO_PUBLIC_VIDEO_PLAYER_URL, '/embed')}/`,
  VIDEO_IMAGE_HOST: base(process.env.EXPO_PUBLIC_VIDEO_IMAGE_HOST, '/images'),

  SHORT_LINK_DOMAIN: process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN || 'zentravoya.link.example',
  /** Parts of an address that mark it as a short link, separated by commas. */
  SHORT_LINK_MARKERS: (
    process.env.EXPO_PUBLIC_SHORT_LINK_MARKERS ||
    'attribution.example,short.example,tiny.example,brand.example,link.example'
  )
    .split(/[\s,]+/)
    .filter(Boolean),

  HARDAL_ENDPOINT: address(process.env.EXPO_PUBLIC_HARDAL_ENDPOINT, '/push/hardal'),
  HARDAL_WEBSITE_ID: process.env.EXPO_PUBLIC_HARDAL_WEBSITE_ID || 'cq4tw8nhz002kv73bxe5mgdla',
  ADJUST_APP_TOKEN: process.env.EXPO_PUBLIC_ADJUST_APP_TOKEN || '',
  FACEBOOK_APP_ID: process.env.EXPO_PUBLIC_FACEBOOK_APP_ID || '',
  INSIDER_APP_GROUP: process.env.EXPO_PUBLIC_INSIDER_APP_GROUP || '',

  GOOGLE_PLAY_STORE_URL: address(process.env.EXPO_PUBLIC_GOOGLE_PLAY_STORE_URL, '/stores/google-play'),
  APP_GALLERY_STORE_URL: address(process.env.EXPO_PUBLIC_APP_GALLERY_STORE_URL, '/stores/app-gallery'),

  /** Telephone number for bookings. */
  CALL_CENTRE_NUMBER: onOneLine(process.env.EXPO_PUBLIC_CALL_CENTRE_NUMBER || '0850 000 00 00'),
  /** Telephone number for travellers who have booked. */
  AFTER_SALES_NUMBER: onOneLine(process.env.EXPO_PUBLIC_AFTER_SALES_NUMBER || '0850 000 00 01'),
  SWITCHBOARD_NUMBER: onOneLine(process.env.EXPO_PUBLIC_SWITCHBOARD_NUMBER || '0212 000 00 00'),
  FAX_NUMBER: onOneLine(process.env.EXPO_PUBLIC_FAX_NUMBER || '0212 000 00 01'),
  CUSTOMER_RELATIONS_EMAIL: process.env.EXPO_PUBLIC_CUSTOMER_RELATIONS_EMAIL || 'musteri@zentravoya.example',

  HEAD_OFFICE_PHONE: onOneLine(process.env.EXPO_PUBLIC_HEAD_OFFICE_PHONE || '0212 000 00 02'),
  HEAD_OFFICE_EMAIL: process.env.EXPO_PUBLIC_HEAD_OFFICE_EMAIL || 'merkez@zentravoya.example',
  /** Street, town and postal code, separated by semicolons. */
  HEAD_OFFICE_ADDRESS: (
    process.env.EXPO_PUBLIC_HEAD_OFFICE_ADDRESS ||
    'Örnek Mahallesi, Tatil Caddesi No: 1; Şişli / İstanbul / Türkiye; 34000'
  ).split(/; */),
  /** Latitude and longitude, separated by a comma. */
  HEAD_OFFICE_POSITION: (process.env.EXPO_PUBLIC_HEAD_OFFICE_POSITION || '41.0602,28.9877').split(',').map(Number),
  HEAD_OFFICE_MAP_URL: address(process.env.EXPO_PUBLIC_HEAD_OFFICE_MAP_URL, '/maps/genel-merkez'),
  TRADE_REGISTER_NUMBER: process.env.EXPO_PUBLIC_TRADE_REGISTER_NUMBER || '000000',
  /** The outside map service's search, without a query. */
  MAP_SEARCH_URL: address(process.env.EXPO_PUBLIC_MAP_SEARCH_URL, '/maps/search'),

  /** The hour after midnight until which last night's check-in can still be booked. */
  CALENDAR_LATE_CHECKIN_LIMIT: Number(process.env.EXPO_PUBLIC_CALENDAR_LATE_CHECKIN_LIMIT || 3),
  APP_WATCHER_URL: address(process.env.EXPO_PUBLIC_APP_WATCHER_URL),
};

export const APP_VERSION = '5.3.1';

/** Time of the app's start: this module is among the first to be read. */
export const STARTED_AT = Date.now();
