import { StyleSheet, Text } from 'react-native';
import { space } from '@/components/design';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const ListsFailure = ({ fontSize }: { fontSize: number }) => (
  <Text accessibilityRole="alert" style={[styles.text, { fontSize }]}>
    {t('General.SERVER_ERROR')}
  </Text>
);

const styles = StyleSheet.create({
  text: { margin: space.large, fontFamily: font.BOLD, color: colors.red, textAlign: 'center' },
});
