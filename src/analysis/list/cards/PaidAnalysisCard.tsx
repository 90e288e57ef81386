import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { BlurViewPolyfill } from '@/components/marnfeld';
import { type AnalysisListItem, TrackingMode } from '@/core/api';
import { formatDurationSecondsToHhMmSs } from '@/core/format';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { dottedDate } from '../../dottedDate';
import { getVideoSourceText } from '../../riderMetrics';
import { useAnalysisVideoSourceWithLocalFallback } from '../../uploads/useAnalysisVideoSourceWithLocalFallback';
import { AnalysisAutoPlayVideo } from './AnalysisAutoPlayVideo';
import { PHOTO_SIZE, PREVIEW_WIDTH, VIDEO_HEIGHT } from './cardLook';
import { PaidAnalysisCardPhoto } from './PaidAnalysisCardPhoto';
import { PaidAnalysisCardHorsePreview, PaidAnalysisCardRiderPreview } from './previews';

type Props = { data: AnalysisListItem; playBackgroundVideo: boolean; onViewResults(): void };

const describe = ({ date, videoSource }: AnalysisListItem, durationMillis: number | undefined) => {
  const duration =
    durationMillis !== undefined &&
    t('Marnfeld.LIST.UNPAID_ANALYSIS.DURATION_TEMPLATE', {
      duration: formatDurationSecondsToHhMmSs(durationMillis / 1000).slice(-'mm:ss'.length),
    });
  return [dottedDate(date), duration, getVideoSourceText(videoSource)].filter(Boolean).join(' | ');
};

export const PaidAnalysisCard = ({ data, playBackgroundVideo, onViewResults }: Props) => {
  const video = useAnalysisVideoSourceWithLocalFallback(data.id, data.analysisVideo);
  return (
    <View>
      <Touchable onPress={onViewResults} activeOpacity={0.9} style={styles.card}>
        <View style={styles.header}>
          <Text numberOfLines={1} style={styles.title}>
            {data.horse ? `${data.name} - ${data.horse.name}` : data.name}
          </Text>
          <Text style={text.caption}>{describe(data, video?.durationMillis)}</Text>
        </View>
        <View style={styles.video}>
          <AnalysisAutoPlayVideo
            key={data.id}
            source={video?.source}
            blurhash={video?.blurhash}
            poster={video?.posterUrl}
            play={playBackgroundVideo}
          />
          <BlurViewPolyfill blurType="light" blurAmount={3} style={styles.preview}>
            <View style={styles.veil}>
              {data.trackingMode === TrackingMode.RIDER && <PaidAnalysisCardRiderPreview metrics={data.metrics} />}
              {data.trackingMode === TrackingMode.HORSE && (
                <PaidAnalysisCardHorsePreview metrics={data.metrics} pace={data.pace} isPaused={!playBackgroundVideo} />
              )}
            </View>
          </BlurViewPolyfill>
        </View>
        <View style={styles.footer}>
          <Text style={styles.title}>{t('Marnfeld.LIST.PAID_ANALYSIS.VIEW_DETAILS')}</Text>
          <ColorfulSvg.ArrowTip.Right width={24} height={24} color={colors.richBlack} />
        </View>
      </Touchable>
      {/* Over the card and not in it: a screen reader reaches no button inside another. */}
      <View style={styles.photo}>
        <PaidAnalysisCardPhoto analysis={data} />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  card: { overflow: 'hidden', borderRadius: radius.card, backgroundColor: colors.white },
  header: {
    minHeight: PHOTO_SIZE + 2 * space.medium,
    justifyContent: 'center',
    paddingVertical: space.small,
    paddingRight: space.small,
    paddingLeft: PHOTO_SIZE + space.medium + space.small,
  },
  photo: { position: 'absolute', top: space.medium, left: space.medium, pointerEvents: 'box-none' },
  title: { ...text.body, fontFamily: font.BOLD },
  video: { height: VIDEO_HEIGHT, backgroundColor: colors.lightPaleGray, pointerEvents: 'none' },
  preview: { width: PREVIEW_WIDTH, height: VIDEO_HEIGHT },
  // A blur this light leaves a dark video dark, and the figure would be lost on it.
  veil: { flex: 1, backgroundColor: 'rgba(255, 255, 255, 0.8)' },
  footer: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: space.medium,
  },
});
