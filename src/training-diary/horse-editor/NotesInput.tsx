import { StyleSheet } from 'react-native';
import { FreeTextInput } from '@/components/inputs';
import { colors } from '@/core/theme';

type Props = {
  label: string;
  placeholder: string;
  value: string | null | undefined;
  isReadOnly: boolean;
  onChange: (text: string) => void;
  onFocus: () => void;
};

/** The free notes about a horse or one of its meals. */
export const NotesInput = ({ value, isReadOnly, onChange, ...rest }: Props) => (
  <FreeTextInput
    {...rest}
    value={value ?? ''}
    onValueChange={onChange}
    editable={!isReadOnly}
    placeholderTextColor={colors.lightgray}
    style={styles.box}
  />
);

const styles = StyleSheet.create({
  box: { height: 150, borderColor: colors.tovanikGreen, borderBottomColor: colors.tovanikGreen },
});
