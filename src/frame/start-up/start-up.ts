/*
 * Turns the server's start-up data into what the app stores and asks, without touching the store
 * itself. The start-up flow calls it with each loaded answer: one path fills a whole configuration
 * from data with gaps, the other filters the version list down to at most one prompt.
 */
import { generateId } from '@/core/helpers/text';
import type { AppConfig, HotelMenuItem, MobileVersion, SplashData } from '@/core/records/start-up';
import { APP_VERSION } from '@/core/settings';
import { device } from '@/platform/device';

/** Whether a dotted version is newer than the current one, part by part as numbers. */
export function compareVersions(candidate: string, current: string): boolean {
  const [parts, currentParts] = [candidate, current].map((text) => text.split('.').map(Number)) as [number[], number[]];
  for (const [index, part] of parts.entries()) {
    const currentPart = currentParts[index] ?? NaN;
    if (part > currentPart) return true;
    if (part < currentPart) return false;
  }
  return false;
}

/**
 * 'force' keeps the prompt open and stops the start at the splash; 'info' can be closed and lets
 * the start go on.
 */
export interface UpdatePrompt {
  type: 'force' | 'info';
  message: string;
}

/**
 * Keyed by the action the server sends, which differs from the app's own `type` for a forced
 * update.
 */
const prompts: Record<string, UpdatePrompt> = {
  'force-update': {
    type: 'force',
    message:
      'Size daha iyi bir tatil deneyimi sunmak için uygulamamız yenilendi. Hayalinizdeki tatile ulaşmak için lütfen uygulamayı güncelleyiniz!',
  },
  info: {
    type: 'info',
    message:
      'Size daha iyi bir tatil deneyimi sunmak için uygulamamız yenilendi, yeni versiyonunu indirmek ister misiniz?',
  },
};

/** What the server's version list asks of this version of the app. */
export function updatePrompt(versions: MobileVersion[] = []): UpdatePrompt | undefined {
  // Entries without a version, or not newer than this app, drop out here. The default covers
  // undefined only, not null.
  const actions = versions
    .filter(({ version }) => version && compareVersions(version, APP_VERSION))
    .map(({ action }) => action);
  // The order of this list is the priority: with both actions present, 'force-update' comes first
  // and wins. Unknown actions match nothing and give undefined.
  return ['force-update', 'info'].filter((action) => actions.includes(action)).map((action) => prompts[action])[0];
}

/**
 * Copies the item instead of changing it. When the address doesn't match, a false or undefined
 * value is spread, which adds no key.
 */
function menuItem(item: HotelMenuItem): HotelMenuItem {
  return {
    ...item,
    name: item.name || item.title,
    ...(item.url?.includes('yurtici-oteller') && { isDefault: true }),
  };
}

/**
 * Missing amounts become 0 and missing lists become empty, so readers needn't check for them;
 * '250' becomes 250. Each call makes a new `sessionId`, so a repeated preparation changes it.
 */
export function toAppConfig(data: SplashData, attAllowed: boolean): AppConfig {
  const { config } = data;
  return {
    loyaltyMinCart: Number(config?.LoyaltyMinCartApp ?? 0),
    loyaltyMaxUsablePoint: Number(config?.LoyaltyMaxUsablePoint ?? 0),
    loyaltyMaxUsablePointRate: Number(config?.LoyaltyMaxUsablePointRate ?? 0),
    loyaltyMaxEarnPointOneBooking: Number(config?.LoyaltyMaxEarnPointOneBooking ?? 0),
    loyaltyMaxEarnPointOneYear: Number(config?.LoyaltyMaxEarnPointOneYear ?? 0),
    loyaltyWelcomeBonus: config?.LoyaltyWelcomeBonusApp,
    appDownloadAndroid: config?.appDownloadAndroid ?? '',
    appDownloadIOS: config?.appDownloadIOS ?? '',
    appDownloadHuawei: config?.appDownloadHuawei ?? '',
    hotelMenu: (data.hotelMenu ?? []).map(menuItem),
    campaigns: data.campaigns ?? [],
    publicHolidays: data.getPublicHolidays ?? [],
    categoryMenu: data.menu ?? [],
    hotelThemesMenu: data.hotelThemesMenu ?? [],
    tourMenu: data.tourMenu ?? [],
    barCounters: data.barCounters ?? [],
    ipAddress: data.ipAddress ?? '',
    version: APP_VERSION,
    os: 'android',
    osVersion: device.osVersion,
    device: device.model,
    sessionId: `S-${generateId(20)}`,
    attAllowed,
  };
}
