import type { TextInputProps } from 'react-native';

const KEYBOARDS: TextInputProps['keyboardType'][] = ['decimal-pad', 'numeric', 'phone-pad'];

export const hasNumberKeys = ({ keyboardType, inputMode }: TextInputProps) =>
  KEYBOARDS.includes(keyboardType) || inputMode === 'tel';

/** The number keys of Arabic and Persian phones write digits of their own. */
export const inLatinDigits = (typed: string) =>
  typed.replace(/[\u0660-\u0669\u06f0-\u06f9]/g, (digit) => String(digit.charCodeAt(0) % 16));
