import type { ActivityRecord } from '@/core/api';

export type ActivityRouteParams = {
  ActivityHome: undefined;
  EditTraining: { training: object; hideHeader?: boolean };
  AudioFeedback: { activity?: ActivityRecord; activityId?: string; hideHeader?: boolean };
};
