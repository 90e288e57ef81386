import type { ActivityRecord } from '@/core/api';

export type TrainingRouteParams = {
  TrainingPublish: { activity: ActivityRecord };
  TrainingConnect: { activity: ActivityRecord };
  PreCall: { activity: ActivityRecord };
  Recordings: undefined;
  StreamingQuality: { afterStreamingError?: boolean } | undefined;
};
