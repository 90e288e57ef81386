import { getActivityByTypeAndId } from '@/core/api';
import type { Openings } from './opening';

const params = async () => ({ activity: await getActivityByTypeAndId('training', 'seeded-soon', false) });

export const liveLessons: Openings = {
  PreCall: { params, shows: 'Connectivity test' },
  StreamingQuality: { shows: 'Start' },
  Recordings: { shows: /^0:10$|any recorded sessions/ },
  TrainingPublish: { params, shows: 'LIVE' },
  TrainingConnect: { params, shows: 'Hold for 3 seconds to mute/unmute.' },
};
