import { memo } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, shadow, space, text } from '@/components/design';
import type { TopicVideo } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { openDetails, play } from './card/openVideo';
import { PlayMark, SeriesButton, SeriesNumber, Thumbnail } from './card/pictureParts';
import { VideoActions } from './card/VideoActions';

type Props = {
  video: TopicVideo;
  /** Its place in its series, from 1. */
  seriesNumber?: number;
  descriptionNumberOfLines?: number;
  style?: StyleProp<ViewStyle>;
  cardStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
};

export const Video = memo(function Video({
  video,
  seriesNumber,
  descriptionNumberOfLines,
  style,
  cardStyle,
  titleStyle,
}: Props) {
  const showDetails = () => openDetails(video);
  return (
    <View style={[styles.frame, style]}>
      <View role="article" aria-label={video.heading} style={[styles.card, cardStyle]}>
        <View style={styles.picture}>
          {/* The title leads to the same place, so screen readers and the keyboard pass the picture by. */}
          <Touchable
            accessible={false}
            accessibilityRole="none"
            focusable={false}
            activeOpacity={0.9}
            onPress={showDetails}
          >
            <Thumbnail video={video} />
            {!!seriesNumber && <SeriesNumber number={seriesNumber} />}
          </Touchable>
          <Touchable accessibilityLabel={t('Feed.PLAY_VIDEO')} onPress={() => play(video)} style={styles.play}>
            <PlayMark size={48} />
          </Touchable>
          {seriesNumber === undefined && <SeriesButton video={video} />}
        </View>
        <View style={styles.texts}>
          <Touchable onPress={showDetails}>
            <Text style={[text.title, titleStyle]}>{video.heading}</Text>
          </Touchable>
          <Text numberOfLines={descriptionNumberOfLines} style={styles.description}>
            {video.shortDesc}
          </Text>
        </View>
        <VideoActions video={video} style={styles.actions} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  frame: { paddingHorizontal: space.large, paddingTop: space.large },
  card: { borderRadius: radius.card, backgroundColor: colors.white, ...shadow.card },
  picture: { borderTopLeftRadius: radius.card, borderTopRightRadius: radius.card, overflow: 'hidden' },
  play: { position: 'absolute', left: space.large, bottom: space.medium },
  texts: { flexGrow: 1, gap: space.xSmall, paddingHorizontal: space.large, paddingTop: space.medium },
  description: { ...text.body, color: colors.slateGray },
  actions: { paddingLeft: space.large, paddingRight: space.xSmall, paddingVertical: space.small },
});
