import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

/** Covers its parent, and takes its touches, while an invoice is sent, paid or changed. */
export const BusyLayer = () => (
  <View accessible accessibilityRole="progressbar" accessibilityLabel={t('General.LOADING')} style={styles.layer}>
    <ActivityIndicator size="large" color={colors.white} aria-hidden />
  </View>
);

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.4)' },
});
