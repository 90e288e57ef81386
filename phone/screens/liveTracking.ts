import type { Openings } from './opening';

export const liveTracking: Openings = {
  LiveTracking: { params: { trackingMode: 'rider', pace: 'trot' }, shows: 'Start' },
};
