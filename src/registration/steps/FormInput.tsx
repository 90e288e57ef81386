import { Field, type Fields } from '@/components/inputs/form';
import { TextRow, type TextRowProps } from './TextRow';

type Props<Name extends string> = Omit<TextRowProps, 'value' | 'onChange' | 'onBlur' | 'error'> & {
  form: Fields<{ [Field in NoInfer<Name>]?: string }>;
  name: Name;
  /** What the form keeps of a typed text. */
  clean?: (text: string) => string;
  /** Blanks at both ends go when the field is left. */
  trimsOnLeaving?: boolean;
  onLeave?: () => void;
};

/** One text of a form. */
export const FormInput = <Name extends string>({
  form,
  name,
  clean = asTyped,
  trimsOnLeaving,
  onLeave,
  ...rest
}: Props<Name>) => (
  <Field form={form} name={name} trimsOnLeaving={trimsOnLeaving}>
    {({ value = '', fault, onChange, onBlur }) => (
      <TextRow
        {...rest}
        value={value}
        error={fault}
        onChange={(text) => onChange(clean(text))}
        onBlur={() => {
          onBlur();
          onLeave?.();
        }}
      />
    )}
  </Field>
);

const asTyped = (text: string) => text;
