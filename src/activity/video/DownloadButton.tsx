import { mdiCheckBold, mdiDownload } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { ProgressRing } from '@/components/charts/ProgressRing';
import { useObservablePart } from '@/components/hooks/useObservableValue';
import { Icon } from '@/components/icons/Icon';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useVideoDownload } from './VideoDownloadsProvider';
import type { DownloadState } from './videoDownloads';

const SIZE = 38;

const LABELS: Record<DownloadState['phase'], TextKey> = {
  idle: 'Recording.SAVE_CAMERA_ROLL_HEADER',
  running: 'Recording.CANCEL_DOWNLOAD',
  failed: 'Recording.CANCEL_DOWNLOAD',
  finished: 'Feedback.VIDEO_DOWNLOADED',
};

export const DownloadButton = ({ activityId, videoUrl }: { activityId: string; videoUrl: string }) => {
  const { state, toggle } = useVideoDownload(activityId, videoUrl);
  const { phase, progress } = useObservablePart(state, (current) => current);
  return (
    <Touchable accessibilityLabel={t(LABELS[phase])} hitSlop={8} onPress={toggle} style={styles.button}>
      {(phase === 'running' || progress > 0) && (
        <ProgressRing size={SIZE} thickness={3} progress={progress} color={colors.tovanikGreen} trackColor="#B8DCD7" />
      )}
      <Icon path={phase === 'finished' ? mdiCheckBold : mdiDownload} size={22} color={colors.deepGreen} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
});
