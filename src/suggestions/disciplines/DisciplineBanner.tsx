import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { disciplineBannerIcon } from '@/components/icons/pictures';
import type { DisciplineInfo } from '@/core/api';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';

export const DisciplineBanner = ({ discipline: { coverPicture, displayName } }: { discipline: DisciplineInfo }) => (
  <View style={styles.banner}>
    <CachedImage
      key={coverPicture}
      source={coverPicture ? { uri: coverPicture, cache: 'web' } : disciplineBannerIcon}
      resizeMode="cover"
      style={styles.cover}
    />
    <View style={styles.shade} />
    <Text numberOfLines={2} style={styles.name}>
      {displayName}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  banner: { height: 120, justifyContent: 'center', backgroundColor: colors.deepGreen },
  cover: { position: 'absolute', width: '100%', height: '100%' },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: colors.darkBlueGrey20 },
  name: {
    ...text.title,
    paddingHorizontal: space.medium,
    paddingVertical: space.small,
    color: colors.white,
    textAlign: 'center',
    textShadowColor: 'rgba(0, 0, 0, 0.7)',
    textShadowOffset: { width: 0, height: 1 },
    textShadowRadius: 6,
  },
});
