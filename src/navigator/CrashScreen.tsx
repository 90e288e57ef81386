import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space } from '@/components/design';
import { t } from '@/core/i18n/first';
import { colors, font } from '@/core/theme';

/** Stands outside every provider: whatever it uses must work alone. */
export const CrashScreen = ({ onTryAgain }: { onTryAgain: () => void }) => (
  <View style={styles.screen} accessibilityRole="alert">
    <Text style={styles.title}>{t('ErrorBoundary.APP_CRASHED')}</Text>
    <Text style={styles.line}>{t('ErrorBoundary.WE_WILL_PROCESS_PROBLEM')}</Text>
    <Text style={styles.line}>{t('ErrorBoundary.YOU_CAN_TRY_AGAIN')}</Text>
    <Btn text={t('General.TRY_AGAIN')} onPress={onTryAgain} style={styles.button} textStyle={styles.buttonText} />
  </View>
);

const styles = StyleSheet.create({
  screen: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.xLarge,
    backgroundColor: colors.deepGreen,
  },
  title: {
    fontFamily: font.BOLD,
    fontSize: font.xxLarge,
    color: colors.white,
    textAlign: 'center',
    marginBottom: space.small,
  },
  line: { fontFamily: font.BOLD, fontSize: font.xNormal, lineHeight: 24, color: colors.white, textAlign: 'center' },
  button: { marginTop: 20, backgroundColor: colors.white },
  buttonText: { color: colors.richBlack },
});
