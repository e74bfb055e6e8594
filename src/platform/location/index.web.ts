import type { Location, Position } from './types';

function readPosition(): Promise<Position> {
  return new Promise((resolve, reject) => {
    if (!globalThis.navigator?.geolocation) return reject(new Error('No position here'));
    const hand = ({ coords: { latitude, longitude } }: GeolocationPosition) => resolve({ latitude, longitude });
    navigator.geolocation.getCurrentPosition(hand, reject, { maximumAge: 60_000, timeout: 15_000 });
  });
}

export const location: Location = {
  /** Requests a position, since browsers only ask for the permission then. */
  async requestPermission() {
    try {
      await readPosition();
      return true;
    } catch (error) {
      const refused = 1;
      return Boolean(globalThis.navigator?.geolocation) && (error as GeolocationPositionError).code !== refused;
    }
  },
  readPosition,
};
