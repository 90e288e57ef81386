import { mdiCheckBold, mdiDownload } from '@mdi/js';
import { StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { useObservablePart } from '@/components/hooks/useObservableValue';
import { Icon } from '@/components/icons/Icon';
import { type TextKey, t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { Circle, Svg } from '@/platform/svg';
import { useVideoDownload } from './VideoDownloadsProvider';
import type { DownloadState } from './videoDownloads';

const SIZE = 38;
const STROKE = 3;
const RADIUS = (SIZE - STROKE) / 2;
const ROUND = 2 * Math.PI * RADIUS;
const RING = { cx: SIZE / 2, cy: SIZE / 2, r: RADIUS, strokeWidth: STROKE, fill: 'none' };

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
        <Svg width={SIZE} height={SIZE} style={styles.ring} aria-hidden>
          <Circle {...RING} stroke="#B8DCD7" />
          <Circle {...RING} stroke={colors.tovanikGreen} strokeDasharray={[progress * ROUND, ROUND]} />
        </Svg>
      )}
      <Icon path={phase === 'finished' ? mdiCheckBold : mdiDownload} size={22} color={colors.deepGreen} />
    </Touchable>
  );
};

const styles = StyleSheet.create({
  button: { width: SIZE, height: SIZE, alignItems: 'center', justifyContent: 'center' },
  // A circle's line begins at its right; the ring fills from the top.
  ring: { position: 'absolute', transform: [{ rotate: '-90deg' }] },
});
