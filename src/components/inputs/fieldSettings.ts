import type { TextInputProps } from 'react-native';
import { isAndroid } from '@/core/settings';
import { colors, font } from '@/core/theme';

/** What every text field of the kit has unless its owner says otherwise. */
export const fieldSettings = ({
  placeholder,
  editable,
  value,
  accessibilityLabel,
}: TextInputProps): TextInputProps => ({
  placeholderTextColor: colors.slateGray,
  autoCapitalize: 'none',
  // The placeholder is gone for a screen reader as soon as there is a text.
  accessibilityLabel: placeholder,
  // So is its label for TalkBack, which goes on to say a placeholder or a hint.
  accessibilityHint: isAndroid && value && !placeholder ? accessibilityLabel : undefined,
  accessibilityState: { disabled: editable === false },
});

export const fieldLook = {
  padding: 0,
  // The browser's own frame around a field in use; the caret shows where one types.
  outlineStyle: 'solid',
  outlineWidth: 0,
  borderBottomWidth: 1,
  borderBottomColor: colors.white,
  fontFamily: font.BOLD,
  fontSize: font.normal,
  color: colors.richBlack,
} as const;
