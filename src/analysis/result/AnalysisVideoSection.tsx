import { mdiExportVariant } from '@mdi/js';
import { useIsFocused } from '@react-navigation/native';
import dayjs from 'dayjs';
import { useRef, useState } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, text } from '@/components/design';
import { promiseDialog } from '@/components/dialogs';
import { useObservableValue, useOneAtATime } from '@/components/hooks';
import { Icon } from '@/components/icons/Icon';
import { BlurhashVideo } from '@/components/images';
import type { AnalysisResults } from '@/core/api';
import { createObservableValue, type ObservableValue } from '@/core/events';
import { t } from '@/core/i18n';
import { isIOS } from '@/core/settings';
import { colors, font } from '@/core/theme';
import type { VideoHandle } from '@/platform/video';
import { SyncingVideoIndicator } from '../uploads/SyncingVideoIndicator';
import { useAnalysisVideoSourceWithLocalFallback } from '../uploads/useAnalysisVideoSourceWithLocalFallback';
import { FullScreenVideo } from './FullScreenVideo';

type Props = {
  analysis: Pick<AnalysisResults, 'id' | 'video'>;
  onShare(): void;
  style?: StyleProp<ViewStyle>;
  videoStyle?: StyleProp<ViewStyle>;
};

export const AnalysisVideoSection = ({ analysis, onShare, style, videoStyle }: Props) => {
  const video = useAnalysisVideoSourceWithLocalFallback(analysis.id, analysis.video);
  const player = useRef<VideoHandle>(null);
  const [playedSeconds] = useState(() => createObservableValue(0));
  const isFocused = useIsFocused();
  const oneAtATime = useOneAtATime('AnalysisVideoSection');
  if (!video) return null;

  const source = video.source.uri;
  const showFullScreen = () =>
    oneAtATime(async () => (isIOS ? player.current?.presentFullscreen() : promiseDialog(FullScreenVideo, { source })));

  return (
    <View style={[styles.panel, style]}>
      <Touchable
        accessibilityLabel={t('Marnfeld.RESULT.FULL_SCREEN')}
        activeOpacity={0.9}
        onPress={showFullScreen}
        style={[styles.frame, videoStyle]}
      >
        <BlurhashVideo
          ref={player}
          source={source}
          blurhash={video.blurhash ?? undefined}
          resizeMode="cover"
          muted
          repeat
          paused={!isFocused}
          onProgress={({ currentSeconds }) => playedSeconds.set(Math.floor(currentSeconds))}
          onFullscreenExit={() => player.current?.seek(0)}
          style={styles.video}
        />
        <VideoTimer playbackObserver={playedSeconds} durationText={formatTime(video.durationMillis)} />
      </Touchable>
      {analysis.video ? (
        <ShareAnalysisItemButton onPress={onShare} style={styles.corner} />
      ) : (
        <SyncingVideoIndicator analysisId={analysis.id} style={styles.corner} />
      )}
    </View>
  );
};

const formatTime = (millis: number) => dayjs.utc(millis).format('m:ss');

type TimerProps = { playbackObserver: ObservableValue<number>; durationText: string };

const VideoTimer = ({ playbackObserver, durationText }: TimerProps) => (
  <View style={[styles.pill, styles.timer]}>
    <Text style={[styles.time, styles.played]}>{formatTime(useObservableValue(playbackObserver) * 1000)}</Text>
    <Text style={styles.time}>/ {durationText}</Text>
  </View>
);

const ShareAnalysisItemButton = ({ style, onPress }: { style: StyleProp<ViewStyle>; onPress(): void }) => (
  <Touchable onPress={onPress} style={[styles.pill, styles.share, style]}>
    <Icon path={mdiExportVariant} size={16} />
    <Text style={styles.shareText}>{t('General.SHARE_BUTTON_LABEL')}</Text>
  </Touchable>
);

const INSET = 15;

const styles = StyleSheet.create({
  panel: { height: 361 },
  frame: { flex: 1, overflow: 'hidden', backgroundColor: colors.velor.gray },
  video: { flex: 1, pointerEvents: 'none' },
  corner: { position: 'absolute', top: INSET, right: INSET },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.medium,
    borderRadius: radius.pill,
    backgroundColor: 'rgba(255, 255, 255, 0.6)',
  },
  timer: { position: 'absolute', right: INSET, bottom: INSET, paddingVertical: space.xSmall },
  time: { ...text.label, color: colors.richBlack },
  played: { minWidth: 38, textAlign: 'center' },
  share: { minWidth: 88, height: 42, gap: 6 },
  shareText: { ...text.label, fontFamily: font.BOLD, color: colors.richBlack },
});
