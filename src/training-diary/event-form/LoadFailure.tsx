import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space } from '@/components/design';
import { Header } from '@/components/header';
import { horseScreenStyles } from '@/components/searchable-list/horseScreenStyles';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

/** Stands in place of a screen whose content didn't come, and whose own header would have led back. */
export const LoadFailure = ({ onTryAgain }: { onTryAgain(): void }) => (
  <View style={styles.screen}>
    <Header backArrow backText={t('General.GO_BACK')} />
    <View accessibilityRole="alert" style={horseScreenStyles.error}>
      <Text style={[horseScreenStyles.errorText, styles.text]}>{t('General.SERVER_ERROR')}</Text>
      <Btn text={t('General.TRY_AGAIN')} onPress={onTryAgain} style={styles.button} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  text: { fontSize: font.xLarge },
  button: { width: 'auto', minWidth: 160, marginTop: space.large },
});
