import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const LoadBanner = () => (
  <View style={styles.banner} accessibilityLiveRegion="polite">
    <ActivityIndicator size="small" color={colors.white} aria-hidden />
    <Text style={styles.text}>{t('Activity.LOAD_MORE')}</Text>
  </View>
);

const styles = StyleSheet.create({
  banner: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.deepGreen,
  },
  text: { marginLeft: 15, fontFamily: font.REGULAR, fontSize: font.small, color: colors.white },
});
