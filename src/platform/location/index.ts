import * as PhoneLocation from 'expo-location';

import type { Location } from './types';

const PATIENCE_MS = 15_000;
const FRESH_MS = 60_000;

export const location: Location = {
  async requestPermission() {
    return (await PhoneLocation.requestForegroundPermissionsAsync()).granted;
  },
  async readPosition() {
    const recent = await PhoneLocation.getLastKnownPositionAsync({ maxAge: FRESH_MS });
    // Where the location is switched off, Android asks for it first; the answer takes as long as it takes.
    if (!recent) await PhoneLocation.enableNetworkProviderAsync();
    const { coords } = recent ?? (await inTime(PhoneLocation.getCurrentPositionAsync()));
    return { latitude: coords.latitude, longitude: coords.longitude };
  },
};

/** Gives up after a while: indoors a phone may look for its position forever. */
function inTime<Value>(reading: Promise<Value>): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error('No position in time')), PATIENCE_MS);
    reading.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
