import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { t } from '@/core/i18n/translate';
import { space } from '../design';
import { ValidationError } from './ValidationError';

type Props = {
  /** A text's key, or the wording itself. */
  error: string | false | null | undefined;
  style?: StyleProp<TextStyle>;
};

/** What is wrong with the field above it; takes no room while all is well. */
export const FieldError = ({ error, style }: Props) =>
  error ? <ValidationError text={t(error, { defaultValue: error })} style={[styles.error, style]} /> : null;

const styles = StyleSheet.create({ error: { marginTop: space.xSmall } });
