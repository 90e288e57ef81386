import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { radius, shadow, space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { pictureFile } from '@/platform/picture-file';

const noVideo = pictureFile(require('./noVideo.png'));

export const NoRecordings = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>
    <Text style={styles.text}>{t('Recording.NO_RECORDINGS_TEXT')}</Text>
    <CachedImage source={noVideo} style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.medium,
    padding: space.large,
    borderRadius: radius.card,
    backgroundColor: colors.white,
    ...shadow.card,
  },
  text: { ...text.body, flex: 1 },
  picture: { width: 104, height: 84 },
});
