import { mdiPlay } from '@mdi/js';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, text } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import type { TopicVideo } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { openSeries } from './openVideo';

export const Thumbnail = ({ video: { thumbnailUrl } }: { video: TopicVideo }) => (
  <CachedImage key={thumbnailUrl} source={{ uri: thumbnailUrl }} style={styles.thumbnail} />
);

export const PlayMark = ({ size, style }: { size: number; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.disc, { width: size, height: size }, style]}>
    <Icon path={mdiPlay} size={size * 0.625} color={colors.deepGreen} />
  </View>
);

export const SeriesButton = ({ video }: { video: TopicVideo }) =>
  video.otherVideosInSeries > 0 ? (
    <Touchable
      accessibilityLabel={`${t('Feed.TOPICS_SERIES')}, +${video.otherVideosInSeries}`}
      onPress={() => openSeries(video)}
      style={[styles.disc, styles.badge]}
    >
      <Text style={styles.badgeText}>{`+${video.otherVideosInSeries}`}</Text>
    </Touchable>
  ) : null;

export const SeriesNumber = ({ number }: { number: number }) => (
  <View style={[styles.disc, styles.badge]}>
    <Text style={styles.badgeText}>{`#${number}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  thumbnail: { width: '100%', height: 180, backgroundColor: colors.softGreen },
  disc: {
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.pill,
    backgroundColor: colors.white,
    boxShadow: '0 1px 4px rgba(36, 45, 48, 0.25)',
  },
  badge: { position: 'absolute', right: space.large, bottom: space.medium, width: 48, height: 48 },
  badgeText: { ...text.subtitle, color: colors.deepGreen },
});
