import { ActivityIndicator, StyleSheet } from 'react-native';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

/** Stands beside the view it lies in, so that a centred title doesn't move. */
export const CalendarSpinner = () => (
  <ActivityIndicator
    size="small"
    color={colors.tovanikGreen}
    accessibilityLabel={t('General.LOADING')}
    style={styles.spinner}
  />
);

const styles = StyleSheet.create({ spinner: { position: 'absolute', top: 0, bottom: 0, right: -28 } });
