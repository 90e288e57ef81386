import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { AnalysisToolMedia } from '../AnalysisToolMedia';

export const HorseFilmingTip = ({ pictureSize }: { pictureSize: number }) => (
  <View style={styles.tip}>
    <Text accessibilityRole="header" style={text.title}>
      {t('Marnfeld.SELECT_VIDEO_SOURCE.HORSE_TIP.TITLE')}
    </Text>
    <Text style={styles.message}>{t('Marnfeld.SELECT_VIDEO_SOURCE.HORSE_TIP.MESSAGE')}</Text>
    <CachedImage
      source={{ uri: AnalysisToolMedia.HORSE_TIP.URL }}
      style={[styles.picture, { width: pictureSize, height: pictureSize }]}
    />
  </View>
);

const styles = StyleSheet.create({
  tip: { alignItems: 'center' },
  message: {
    marginTop: space.small,
    paddingHorizontal: space.large,
    fontFamily: font.REGULAR,
    fontSize: font.small,
    lineHeight: 22,
    color: colors.velor.bodyText,
    textAlign: 'center',
  },
  picture: { marginTop: space.large, borderRadius: 12 },
});
