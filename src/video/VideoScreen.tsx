import { useIsFocused } from '@react-navigation/native';
import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { useVideoSource, VIDEO_PROCESSING } from './useVideoSource';
import { VideoPlayer } from './VideoPlayer';
import { VideoProcessing } from './VideoProcessing';

export default function VideoScreen({ navigation, route }: ScreenProps<'Video'>) {
  const { uri, error, tryAgain, handlePlaybackError } = useVideoSource(route.params?.video?.url, navigation);
  const isFocused = useIsFocused();
  if (error === VIDEO_PROCESSING) return <VideoProcessing onTryAgain={tryAgain} />;
  if (error) return <ErrorScreen showHeader errorMessage={t(error)} onTryAgain={tryAgain} />;
  if (!uri) return <LoadingScreen size="large" />;
  return (
    <VideoPlayer
      uri={uri}
      paused={!isFocused}
      onError={handlePlaybackError}
      onBack={() => navigation.isFocused() && navigation.goBack()}
    />
  );
}
