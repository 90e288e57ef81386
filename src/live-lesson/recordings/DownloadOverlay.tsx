import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { useObservableValue } from '@/components/hooks';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { RecordingDownload } from './recordingDownload';

export const DownloadOverlay = ({ download }: { download: RecordingDownload }) => {
  const progress = useObservableValue(download.progress);
  if (progress === null) return null;
  const percent = Math.round(progress * 100);
  return (
    <View style={[StyleSheet.absoluteFill, styles.overlay]}>
      <View
        accessible
        role="progressbar"
        aria-label={t('Recording.DOWNLOAD_STARTED')}
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percent}
        style={styles.track}
      >
        <View style={[styles.fill, { width: `${percent}%` }]} />
      </View>
      <Text style={styles.title}>{t('Recording.DOWNLOAD_STARTED')}</Text>
      <Btn text={t('Recording.CANCEL_DOWNLOAD')} onPress={download.cancel} style={styles.button} />
    </View>
  );
};

const styles = StyleSheet.create({
  overlay: { alignItems: 'center', justifyContent: 'center', gap: space.large, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  track: {
    width: '75%',
    height: 14,
    borderRadius: radius.pill,
    overflow: 'hidden',
    backgroundColor: colors.richBlack,
    // Without it the empty track is lost on the dark.
    boxShadow: `0 0 0 1px ${colors.white60}`,
  },
  fill: { height: '100%', borderRadius: radius.pill, backgroundColor: colors.tovanikGreen },
  title: { ...text.subtitle, color: colors.white },
  button: { width: '75%' },
});
