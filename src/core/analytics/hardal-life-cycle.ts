import { devLog } from '@/core/helpers/dev-log';
import { device } from '@/platform/device';
import { storage } from '@/platform/storage';

import { getRNDeviceType, sendHardalEvent } from './hardal';

const firstOpenKey = 'hardal:first_open:ts';
const versionKey = 'hardal:app:version';
const loadedAt = Date.now();

const app = () => ({
  app_name: device.appName || 'Zentravoya',
  device_model: device.model,
  os_version: device.osVersion,
});
const page = (url: string, title: string) => ({
  url,
  title,
  device_type: 'mobile',
  platform: getRNDeviceType(),
  language: 'tr-TR',
});

async function quietly(name: string, work: () => Promise<void>) {
  try {
    await work();
  } catch (error) {
    devLog(`[HARDAL ${name}] failed:`, error);
  }
}

export const sendHardalSessionStart = (sessionId: string) =>
  quietly('session_start', () =>
    sendHardalEvent(
      'session_start',
      {
        ...app(),
        app_version: device.appVersion,
        session_id: sessionId,
        engagement_time_msec: Math.max(0, Date.now() - loadedAt),
        screen_name: 'HomeScreen',
        previous_screen: 'SplashScreen',
      },
      page('app://home', 'oturum başlangıcı'),
    ),
  );

async function installSource() {
  const store = await device.getInstaller().catch(() => 'com.android.vending');
  return store === 'com.android.vending' ? 'Google Play' : store || 'Unknown';
}

interface FirstOpen {
  firstOpenTime?: string;
  installSource?: string;
  referrer?: string;
}

/** Once for each installation. */
export const sendHardalFirstOpen = (options: FirstOpen = {}) =>
  quietly('first_open', async () => {
    if (await storage.getItem(firstOpenKey)) return;
    const openedAt = options.firstOpenTime ?? new Date().toISOString();
    await sendHardalEvent(
      'first_open',
      {
        ...app(),
        app_version: device.appVersion,
        install_source: options.installSource || (await installSource()),
        first_open_time: openedAt,
        referrer: options.referrer ?? '',
      },
      page('app://home', 'ilk açılış'),
    );
    await storage.setItem(firstOpenKey, openedAt);
  });

interface AppUpdate {
  previousVersion: string;
  newVersion: string;
  updateType?: string;
}

export const sendHardalAppUpdate = ({ previousVersion, newVersion, updateType = 'automatic' }: AppUpdate) =>
  quietly('app_update', () =>
    sendHardalEvent(
      'app_update',
      { ...app(), previous_app_version: previousVersion, new_app_version: newVersion, update_type: updateType },
      page('app://update', 'uygulama güncelleme'),
    ),
  );

/** Reports an update once, at the first check after it. */
export const checkAndSendHardalAppUpdate = () =>
  quietly('app_update check', async () => {
    const newVersion = device.appVersion;
    const previousVersion = await storage.getItem(versionKey);
    if (previousVersion === newVersion) return;
    if (previousVersion) await sendHardalAppUpdate({ previousVersion, newVersion });
    await storage.setItem(versionKey, newVersion);
  });
