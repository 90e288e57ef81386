import type { ActivityRecord } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type TrainingRouteParams = {
  TrainingPublish: Undescribed;
  TrainingConnect: { activity: ActivityRecord };
  PreCall: { activity: ActivityRecord };
  Recordings: Undescribed;
  StreamingQuality: Undescribed;
};
