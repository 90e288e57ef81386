import type { Undescribed } from '@/navigator/paramShapes';

export type VideoRouteParams = {
  Video: Undescribed;
};
