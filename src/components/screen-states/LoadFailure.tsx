import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { space, text } from '@/components/design';
import { t } from '@/core/i18n';

/** Stands for a part of a screen whose load has failed; the others stay in use. */
export const LoadFailure = ({ onTryAgain, style }: { onTryAgain(): void; style?: StyleProp<ViewStyle> }) => (
  <View accessibilityRole="alert" style={[styles.box, style]}>
    <Text style={styles.message}>{t('General.SERVER_ERROR')}</Text>
    <Btn text={t('General.TRY_AGAIN')} onPress={() => onTryAgain()} style={styles.button} />
  </View>
);

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', gap: space.small, padding: space.medium },
  message: { ...text.label, textAlign: 'center' },
  button: { width: 'auto', minWidth: 160 },
});
