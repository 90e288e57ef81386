import { horseIds, rideEventId } from '../seedIds';
import { day } from '../time';
import type { DiaryRecords } from './records';

export const seedDiary = (now: number): DiaryRecords => ({
  horseEvents: [1, 3, 6].map((daysAgo) => ({
    id: daysAgo === 3 ? rideEventId : `seeded-event-${daysAgo}`,
    horseId: horseIds.saga,
    eventType: 'logged',
    start: new Date(now - daysAgo * day).toISOString(),
    timeUnspecified: false,
    duration: 45,
    trainingType: daysAgo === 3 ? 4 : 1,
    comment: daysAgo === 3 ? 'A long walk in the woods' : 'Transitions and circles',
    privateNotes: '',
    surfaces: [1],
    packingList: null,
    recurrence: null,
    reminderSettings: null,
    completedQuestionnaire: { WithOverallRatingAnswer: [{ questionId: 1000, answeredValue: 3 }] },
  })),
});
