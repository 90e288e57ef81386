import { memo } from 'react';
import type { FieldSetters } from './formFields';
import { TextRow, type TextRowProps } from './TextRow';

type Props = Omit<TextRowProps, 'value' | 'onChange' | 'onBlur'> & {
  name: string;
  value: string;
  setters: FieldSetters;
  /** What the form keeps of a typed text. */
  clean?: (text: string) => string;
  /** Blanks at both ends go when the field is left. */
  trimsOnLeaving?: boolean;
  onLeave?: () => void;
};

/** One text of a form, drawn anew only when it changes itself. */
export const FormInput = memo(function FormInput({
  name,
  value,
  setters: { setFieldValue, setFieldTouched },
  clean = asTyped,
  trimsOnLeaving = false,
  onLeave,
  ...rest
}: Props) {
  const leave = () => {
    const trimmed = value.trim();
    if (trimsOnLeaving && trimmed !== value) {
      // `false`: a check of the untrimmed text could end after that of the trimmed one, and win.
      setFieldTouched(name, true, false);
      setFieldValue(name, trimmed);
    } else {
      setFieldTouched(name);
    }
    onLeave?.();
  };
  return <TextRow {...rest} value={value} onChange={(text) => setFieldValue(name, clean(text))} onBlur={leave} />;
});

const asTyped = (text: string) => text;
