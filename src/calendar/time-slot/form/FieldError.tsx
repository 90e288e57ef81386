import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { ValidationError } from '@/components/inputs/ValidationError';
import { type TextKey, t } from '@/core/i18n';

export const FieldError = ({ error }: { error: TextKey | undefined }) =>
  error ? <ValidationError text={t(error)} style={styles.error} /> : null;

const styles = StyleSheet.create({ error: { marginTop: space.xSmall } });
