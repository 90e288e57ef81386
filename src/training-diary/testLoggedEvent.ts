import type { HorseEventRecord } from '@/core/api';

/** For tests: a hack on the horse with the id "max". */
export const testLoggedEvent: HorseEventRecord = {
  id: 'e',
  horseId: 'max',
  eventType: 'logged',
  start: '2020-03-14T09:30:00Z',
  duration: 7,
  trainingType: 4,
  comment: '',
  privateNotes: '',
  surfaces: [],
  packingList: null,
  completedQuestionnaire: {},
  attachments: [],
  analyses: null,
};
