import type { Device } from './types';

/** A fixed phone, so that requests don't depend on the browser. */
export const device: Device = {
  os: 'android',
  osVersion: '15',
  model: 'Browser',
  appName: 'Zentravoya',
  appVersion: '5.3.1',
  getInstaller: async () => '',
};
