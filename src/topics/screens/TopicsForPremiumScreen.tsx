import { getTopicsForPremium, getTopicsForPremiumError, getTopicsForPremiumLoading } from '@/state/feed';
import { useAppSelector } from '@/state/hooks';
import { VideoList } from './VideoList';

/** Shows the webinars that the feed's carousel has loaded. */
export default function TopicsForPremiumScreen() {
  const videos = useAppSelector(getTopicsForPremium);
  const isLoading = useAppSelector(getTopicsForPremiumLoading);
  const hasFailed = useAppSelector(getTopicsForPremiumError);
  return <VideoList videos={videos} isLoading={isLoading} hasFailed={hasFailed} />;
}
