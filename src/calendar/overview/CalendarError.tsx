import { StyleSheet, View } from 'react-native';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { space, text } from '@/components/design';
import { AlertText } from '@/components/screen-states/AlertText';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';

export const CalendarError = ({ message, onTryAgain }: { message: string; onTryAgain(): void }) => (
  <View style={styles.block}>
    <AlertText style={styles.message}>{message}</AlertText>
    <BtnSecondary text={t('General.TRY_AGAIN')} onPress={onTryAgain} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  block: { alignItems: 'center', gap: space.small, paddingHorizontal: space.large, paddingTop: space.small },
  message: { ...text.body, fontFamily: font.BOLD, color: colors.red, textAlign: 'center' },
  button: { width: 'auto', minWidth: 160 },
});
