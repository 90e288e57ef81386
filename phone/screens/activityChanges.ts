import { trainerId } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const activityChanges: Openings = {
  AudioFeedback: { params: { activityId: 'seeded-feedback' }, shows: 'Send text feedback only' },
  EditTraining: {
    params: {
      training: {
        id: 'seeded-accepted',
        trainerId,
        type: 'traditional_training',
        date: new Date().toISOString(),
        duration: 45,
      },
    },
    shows: '60',
  },
};
