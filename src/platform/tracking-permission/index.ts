import {
  getTrackingPermissionsAsync,
  type PermissionResponse,
  requestTrackingPermissionsAsync,
} from 'expo-tracking-transparency';
import type { TrackingPermission, TrackingStatus } from './contract';

const statusOf = ({ granted, canAskAgain, status }: PermissionResponse): TrackingStatus => {
  if (granted) return 'granted';
  return canAskAgain && status === 'undetermined' ? 'requestable' : 'refused';
};

export const trackingPermission: TrackingPermission = {
  status: async () => statusOf(await getTrackingPermissionsAsync()),
  request: async () => statusOf(await requestTrackingPermissionsAsync()),
};
