import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { type TextKey, t } from '@/core/i18n';
import { space } from '../design';
import { ValidationError } from './ValidationError';

type Props = ({ error: TextKey | false | undefined; text?: never } | { text: string | undefined; error?: never }) & {
  style?: StyleProp<TextStyle>;
};

/** What is wrong with the field above it, as a key or already worded; takes no room while all is well. */
export const FieldError = ({ error, text, style }: Props) => {
  const wording = error ? t(error) : text;
  return wording ? <ValidationError text={wording} style={[styles.error, style]} /> : null;
};

const styles = StyleSheet.create({ error: { marginTop: space.xSmall } });
