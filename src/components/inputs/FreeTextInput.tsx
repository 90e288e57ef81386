import { StyleSheet, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { colors } from '@/core/theme';
import { Input } from './Input';
import { LabelText } from './LabelText';

type Props = {
  value: string;
  onValueChange?: (text: string) => void;
  onFocus?: () => void;
  editable?: boolean;
  label: string;
  placeholder?: string;
};

export const FreeTextInput = ({ value, onValueChange, onFocus, editable, label, placeholder }: Props) => (
  <View style={styles.field}>
    <LabelText text={label} />
    <Input
      multiline
      editable={editable}
      autoCapitalize="sentences"
      value={value}
      onChange={onValueChange}
      onFocus={onFocus}
      placeholder={placeholder}
      placeholderTextColor={colors.steelGray}
      accessibilityLabel={label}
      style={styles.box}
    />
  </View>
);

const styles = StyleSheet.create({
  field: { gap: space.small },
  box: {
    ...text.body,
    height: 136,
    padding: space.medium,
    paddingTop: space.medium,
    borderWidth: 1,
    borderColor: colors.softGreen,
    borderBottomColor: colors.softGreen,
    borderRadius: radius.small,
    backgroundColor: colors.white,
    textAlignVertical: 'top',
  },
});
