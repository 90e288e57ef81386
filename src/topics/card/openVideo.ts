import type { TopicVideo } from '@/core/api';
import { NavigationService } from '@/navigator/NavigationService';

export const openDetails = ({ id }: TopicVideo) => NavigationService.navigate('TopicDetails', { id });

export const openSeries = ({ id, parentId }: TopicVideo) =>
  NavigationService.navigate('TopicsSeries', { id: parentId || id });

export const play = ({ videoUrl }: TopicVideo) => NavigationService.navigate('Video', { video: { url: videoUrl } });
