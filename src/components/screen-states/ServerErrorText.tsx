import { StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

/** Stands in place of what could not be loaded. */
export const ServerErrorText = () => (
  <Text accessibilityRole="alert" style={styles.text}>
    {t('General.SERVER_ERROR')}
  </Text>
);

const styles = StyleSheet.create({
  text: { ...text.subtitle, padding: space.large, color: colors.red, textAlign: 'center' },
});
