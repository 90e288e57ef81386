import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space } from '@/components/design';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import type { ActivityRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { isWebAddress, openLink } from '@/core/openLink';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch } from '@/state/hooks';
import { cardText } from '../cardText';
import { DownloadButton } from './DownloadButton';
import { INVALID_VIDEO_URL, LOG_TAG, videoDownloadingFailed } from './videoDownloads';

type Props = {
  activityId: string;
  video?: string | null;
  /** A web page: it opens outside the app and can't be downloaded. */
  isHtmlFile?: boolean;
  text: string;
  onPlay?: () => void;
};

export const ActivityVideo = ({ activityId, video, isHtmlFile = false, text, onPlay }: Props) => {
  const dispatch = useAppDispatch();
  const url = video ?? '';

  const play = () => {
    if (onPlay) onPlay();
    else if (!isHtmlFile) NavigationService.navigate('Video', { video: { url, id: activityId } });
    else if (isWebAddress(url)) openLink(url).catch(logUnhandled(LOG_TAG));
    else dispatch(videoDownloadingFailed(INVALID_VIDEO_URL));
  };

  return (
    <View style={styles.block}>
      <Touchable onPress={play} style={styles.play}>
        <ColorfulSvg.Play width={36} height={36} fill={colors.softOrange} />
        <Text numberOfLines={2} style={[cardText.value, styles.name]}>
          {text}
        </Text>
      </Touchable>
      {!isHtmlFile && <DownloadButton activityId={activityId} videoUrl={url} />}
    </View>
  );
};

export const RiderVideo = ({ activity, onPlay }: { activity: ActivityRecord; onPlay?: () => void }) => (
  <ActivityVideo
    activityId={activity.id}
    video={activity.video}
    isHtmlFile={activity.videoPlaybackHint === 'html'}
    text={t('Activity.PLAY_VIDEO_OF_RIDER_FOR_FEEDBACK')}
    onPlay={onPlay}
  />
);

const styles = StyleSheet.create({
  block: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    minHeight: 64,
    paddingHorizontal: space.medium,
    borderRadius: radius.small,
    backgroundColor: colors.softGreen,
  },
  play: { flex: 1, alignSelf: 'stretch', flexDirection: 'row', alignItems: 'center', gap: space.small },
  name: { flex: 1 },
});
