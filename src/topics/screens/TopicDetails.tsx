import { useEffect } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space, text } from '@/components/design';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { AlertText } from '@/components/screen-states/AlertText';
import { type TopicVideo, TrainerViewContext } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { font } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { useSafeAreaInsets } from '@/platform/safe-area';
import {
  getAskedTopicId,
  getTopicDetails,
  getTopicDetailsError,
  getTopicDetailsLoading,
  isTopicGone,
  loadTopicDetails,
  registerTopicView,
} from '@/state/feed';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { play } from '../card/openVideo';
import { PlayMark, SeriesButton, Thumbnail } from '../card/pictureParts';
import { VideoActions } from '../card/VideoActions';
import { FeaturedTrainers } from '../FeaturedTrainers';
import { useOwnRecord } from './useOwnRecord';
import { VideosPage } from './VideosPage';

export default function TopicDetails({ route, navigation }: ScreenProps<'TopicDetails'>) {
  const { isOwn, ask } = useOwnRecord(route.params.id, loadTopicDetails, getAskedTopicId);
  const video = useAppSelector(getTopicDetails);
  const isLoading = useAppSelector(getTopicDetailsLoading) || !isOwn;
  const hasFailed = useAppSelector(getTopicDetailsError);
  const isGone = useAppSelector(isTopicGone) && hasFailed;

  const heading = isLoading || hasFailed ? undefined : video?.heading;
  const { titleText } = route.params;
  useEffect(() => {
    if (heading !== undefined && heading !== titleText) navigation.setParams({ titleText: heading });
  }, [heading, titleText, navigation]);

  return (
    <>
      <FocusAwareStatusBar barStyle="dark-content" />
      <VideosPage isLoading={isLoading} hasFailed={hasFailed && !isGone} onTryAgain={ask}>
        {isGone ? (
          <AlertText style={styles.gone}>{t('Feed.VIDEO_GONE')}</AlertText>
        ) : (
          video && <Details video={video} />
        )}
      </VideosPage>
    </>
  );
}

const Details = ({ video }: { video: TopicVideo }) => {
  const dispatch = useAppDispatch();
  const { bottom } = useSafeAreaInsets();
  const watch = () => {
    dispatch(registerTopicView(video.id)).catch(logUnhandled('TopicDetails'));
    play(video);
  };
  return (
    <ScrollView contentContainerStyle={{ paddingBottom: bottom }}>
      <View>
        <Touchable accessibilityLabel={t('Feed.PLAY_VIDEO')} activeOpacity={0.9} onPress={watch}>
          <Thumbnail video={video} />
          <PlayMark size={64} style={styles.play} />
        </Touchable>
        <SeriesButton video={video} />
      </View>
      <View style={styles.texts}>
        <Text style={styles.heading}>{video.heading}</Text>
        <VideoActions video={video} />
        <Text style={styles.lead}>{video.shortDesc}</Text>
        {!!video.longDesc && <Text style={text.body}>{video.longDesc}</Text>}
        <FeaturedTrainers
          trainers={video.featuredTrainers}
          context={TrainerViewContext.TOPIC_DETAILS}
          style={styles.trainers}
        />
      </View>
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  gone: { ...text.subtitle, padding: space.xLarge, textAlign: 'center' },
  play: { position: 'absolute', left: space.large, bottom: space.medium },
  texts: { gap: space.medium, padding: space.large },
  heading: { ...text.title, fontSize: font.xxLarge, lineHeight: 41 },
  lead: { ...text.body, fontSize: font.large, lineHeight: 24 },
  trainers: { marginTop: space.medium },
});
