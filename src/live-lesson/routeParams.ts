import type { ActivityRecord } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type TrainingRouteParams = {
  TrainingPublish: { activity: ActivityRecord };
  TrainingConnect: { activity: ActivityRecord };
  PreCall: { activity: ActivityRecord };
  Recordings: Undescribed;
  StreamingQuality: Undescribed;
};
