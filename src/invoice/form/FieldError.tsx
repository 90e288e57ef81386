import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { space } from '@/components/design';
import { ValidationError } from '@/components/inputs/ValidationError';

export const FieldError = ({ text, style }: { text?: string; style?: StyleProp<TextStyle> }) =>
  text ? <ValidationError text={text} style={[styles.error, style]} /> : null;

const styles = StyleSheet.create({ error: { marginTop: space.xSmall } });
