import { use } from 'react';
import type { TextInputProps } from 'react-native';
import { isAndroid } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { ReadOnlyArea } from '../readOnlyArea';

/** What every text field of the kit has unless its owner says otherwise. */
export const useFieldSettings = <Props extends TextInputProps>(own: Props) => {
  const { placeholder, value, accessibilityLabel } = own;
  const editable = use(ReadOnlyArea) ? false : own.editable;
  return {
    placeholderTextColor: colors.slateGray,
    autoCapitalize: 'none' as const,
    // The placeholder is gone for a screen reader as soon as there is a text.
    accessibilityLabel: placeholder,
    // So is its label for TalkBack, which goes on to say a placeholder or a hint.
    accessibilityHint: isAndroid && value && !placeholder ? accessibilityLabel : undefined,
    accessibilityState: { disabled: editable === false },
    ...own,
    editable,
  };
};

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
