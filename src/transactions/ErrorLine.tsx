import { StyleSheet } from 'react-native';
import { space, text } from '@/components/design';
import { AlertText } from '@/components/screen-states/AlertText';
import { colors } from '@/core/theme';

/** Why a payment screen's last request was refused. The provider's texts may begin with a stray quote. */
export const ErrorLine = ({ error }: { error: string | null }) =>
  error ? <AlertText style={styles.line}>{error.replace('"', '')}</AlertText> : null;

const styles = StyleSheet.create({
  line: { ...text.subtitle, padding: space.large, color: colors.red, textAlign: 'center' },
});
