import * as Application from 'expo-application';
import * as PhoneDevice from 'expo-device';

import type { Device } from './types';

export const device: Device = {
  os: 'android',
  osVersion: PhoneDevice.osVersion ?? '',
  model: PhoneDevice.modelName ?? '',
  appName: Application.applicationName ?? '',
  appVersion: Application.nativeApplicationVersion ?? '',
  async getInstaller() {
    try {
      // Only Google Play knows a referrer; otherwise it is "(not set)".
      const referrer = decodeURIComponent(await Application.getInstallReferrerAsync());
      return !referrer || referrer.includes('(not set)') ? '' : 'com.android.vending';
    } catch {
      return '';
    }
  },
};
