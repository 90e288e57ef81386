/*
 * Says which parameters each activity screen takes. AudioFeedback accepts a whole activity or just
 * its id, both optional.
 */
import type { ActivityRecord } from '@/core/api';

export type TrainingToEdit = Pick<ActivityRecord, 'id' | 'trainerId' | 'type' | 'date' | 'duration'> & {
  time?: string;
};

export type ActivityRouteParams = {
  ActivityHome: undefined;
  EditTraining: { training: TrainingToEdit; hideHeader?: boolean };
  AudioFeedback: { activity?: ActivityRecord; activityId?: string; hideHeader?: boolean };
};
