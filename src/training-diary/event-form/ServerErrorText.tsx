import { StyleSheet, Text, View } from 'react-native';
import { horseScreenStyles } from '@/components/searchable-list/horseScreenStyles';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

/** Stands in place of a screen whose content didn't come. */
export const ServerErrorText = () => (
  <View accessibilityRole="alert" style={[horseScreenStyles.error, styles.screen]}>
    <Text style={[horseScreenStyles.errorText, styles.text]}>{t('General.SERVER_ERROR')}</Text>
  </View>
);

const styles = StyleSheet.create({ screen: { backgroundColor: colors.white }, text: { fontSize: font.xLarge } });
