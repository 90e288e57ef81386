import type { TextInputProps } from 'react-native';
import { styles as theme } from '@/core/theme';

const { colors } = theme;

/** What every text field of the kit has unless its owner says otherwise. */
export const fieldSettings = ({ placeholder, editable }: TextInputProps): TextInputProps => ({
  placeholderTextColor: colors.slateGray,
  autoCapitalize: 'none',
  allowFontScaling: false,
  // The placeholder is gone for a screen reader as soon as there is a text.
  accessibilityLabel: placeholder,
  accessibilityState: { disabled: editable === false },
});
