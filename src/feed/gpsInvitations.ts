import { getGpsTrackerInvitations } from '@/core/api';
import { createEarlyAnswer } from '@/state/session';

export const gpsInvitations = createEarlyAnswer('GpsTrackerInvitations', getGpsTrackerInvitations);
