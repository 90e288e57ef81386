import { StyleSheet } from 'react-native';
import { radius, TOUCH_SIZE } from '@/components/design';
import { colors } from '@/core/theme';
import { Input } from './Input';

type NumberInputProps = {
  label: string;
  value: number | string;
  editable?: boolean;
  width?: number;
  onChange(text: string): void;
};

/** A small box for a count, inside a sentence. */
export const NumberInput = ({ label, value, width = 64, ...input }: NumberInputProps) => (
  <Input
    {...input}
    value={String(value)}
    accessibilityLabel={label}
    keyboardType="numeric"
    selectTextOnFocus
    styleContainer={{ width }}
    style={styles.number}
  />
);

const styles = StyleSheet.create({
  number: {
    height: TOUCH_SIZE,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderBottomColor: colors.softGreen,
    borderRadius: radius.small,
    textAlign: 'center',
  },
});
