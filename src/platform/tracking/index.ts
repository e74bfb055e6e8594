import {
  getTrackingPermissionsAsync,
  isAvailable,
  PermissionStatus,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';

import { askInTurn } from '../ask-in-turn';

import type { Tracking, TrackingStatus } from './types';

const statuses: Record<PermissionStatus, TrackingStatus> = {
  [PermissionStatus.UNDETERMINED]: 'not-determined',
  [PermissionStatus.GRANTED]: 'authorized',
  [PermissionStatus.DENIED]: 'denied',
};

export const tracking: Tracking = {
  getStatus: async () => (isAvailable() ? statuses[(await getTrackingPermissionsAsync()).status] : 'unavailable'),
  request: async () =>
    isAvailable() ? statuses[(await askInTurn(requestTrackingPermissionsAsync)).status] : 'unavailable',
};
