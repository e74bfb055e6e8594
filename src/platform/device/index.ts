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
      // Google Play alone knows a referrer; an app that came another way is told "(not set)".
      const referrer = decodeURIComponent(await Application.getInstallReferrerAsync());
      return !referrer || referrer.includes('(not set)') ? '' : 'com.android.vending';
    } catch {
      return '';
    }
  },
};
