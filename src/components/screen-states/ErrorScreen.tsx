import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Header } from '@/components/header/Header';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { useAnnouncement } from '@/platform/announcement';

type Props = { errorMessage?: string; onTryAgain?: () => void; showHeader?: boolean };

export const ErrorScreen = ({ errorMessage = t('General.SERVER_ERROR'), onTryAgain, showHeader = false }: Props) => {
  useAnnouncement(errorMessage);
  return (
    <View style={styles.screen}>
      {showHeader && <Header backArrow backText={t('General.GO_BACK')} />}
      <View style={styles.content} accessibilityRole="alert">
        <Text style={styles.title}>{t('General.ERROR')}</Text>
        <Text style={styles.message}>{errorMessage}</Text>
        {onTryAgain && <Btn text={t('General.TRY_AGAIN')} onPress={onTryAgain} style={styles.button} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.deepGreen },
  content: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  title: { fontFamily: font.BOLD, fontSize: font.xLarge, color: colors.white, textAlign: 'center' },
  message: {
    marginTop: 8,
    fontFamily: font.REGULAR,
    fontSize: font.large,
    lineHeight: 24,
    color: colors.white,
    textAlign: 'center',
  },
  button: { width: 'auto', minWidth: 160, marginTop: 16 },
});
