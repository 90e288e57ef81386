import { note } from '../browser/journal';
import { playedPermissions } from '../browser/playedPermissions';
import type { TrackingPermission, TrackingStatus } from './contract';

/** A page sees no advertising id that one could allow. */
const answer = (): TrackingStatus => {
  const played = playedPermissions.get('tracking');
  if (played === 'granted') return 'granted';
  return played === 'denied' ? 'requestable' : 'refused';
};

export const trackingPermission: TrackingPermission = {
  status: async () => answer(),
  request: async () => {
    note('permission', 'tracking');
    return answer();
  },
};
