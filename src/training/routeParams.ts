import type { Undescribed } from '@/navigator/paramShapes';

export type TrainingRouteParams = {
  TrainingPublish: Undescribed;
  TrainingConnect: Undescribed;
  PreCall: Undescribed;
  Recordings: Undescribed;
  StreamingQuality: Undescribed;
};
