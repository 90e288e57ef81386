import { type ReactNode, useImperativeHandle } from 'react';
import { EmailExist } from '@/components/inputs/EmailExist';
import { Field, useValue } from '@/components/inputs/form';
import { Input, type InputProps } from '@/components/inputs/Input';
import { useEmailCheck } from '@/components/inputs/useEmailCheck';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { getUserEmail, getUserRole } from '@/state/profile';
import { FieldRow, fieldLook } from './FieldRow';
import type { TextControl, TextName } from './profileValues';
import type { Editor } from './useProfileEditor';

type TextInputProps = TextControl['input'] & {
  value: string;
  accessibilityLabel?: string;
  onChange(typed: string): void;
  onBlur(): void;
};

type ProfileTextProps = {
  editor: Editor;
  name: TextName;
  children(input: TextInputProps, fault: string | undefined): ReactNode;
};

/** One text, which is written and kept as the table of the fields says. */
export const ProfileText = ({ editor: { form, fields }, name, children }: ProfileTextProps) => {
  const { label, input, clean, trimsOnLeaving } = fields[name]?.control ?? {};
  return (
    <Field form={form} name={name} trimsOnLeaving={trimsOnLeaving}>
      {({ value, fault, onChange, onBlur }) =>
        children(
          {
            ...input,
            value: value ?? '',
            accessibilityLabel: label && t(label),
            onChange: (typed) => onChange(clean?.(typed) ?? typed),
            onBlur,
          },
          fault,
        )
      }
    </Field>
  );
};

type Props = Pick<InputProps, 'onChange' | 'onBlur'> & {
  editor: Editor;
  name: TextName;
  /** The label stands before the text, in place of being its placeholder. */
  hasCaption?: boolean;
  /** Follows the label. */
  unit?: string;
  isRefused?: boolean;
};

export const TextField = ({ editor, name, hasCaption = false, unit, isRefused, ...handlers }: Props) => (
  <ProfileText editor={editor} name={name}>
    {(input, fault) => {
      const label = unit ? `${input.accessibilityLabel} ${unit}` : input.accessibilityLabel;
      return (
        <FieldRow
          ref={editor.places.of(name)}
          fault={fault}
          icon={editor.fields[name]?.control?.icon}
          caption={hasCaption ? label : undefined}
          isRefused={isRefused}
        >
          <Input
            {...input}
            {...handlers}
            placeholder={hasCaption ? undefined : label}
            placeholderTextColor={colors.steelGray}
            returnKeyType="done"
            style={fieldLook.input}
            styleContainer={fieldLook.rest}
          />
        </FieldRow>
      );
    }}
  </ProfileText>
);

export const AdditionalField = (props: Omit<Props, 'hasCaption'>) => <TextField {...props} hasCaption />;

/** Asks, when it is left, whether another account of the same role has the address. */
export const EmailField = ({ editor, hasCaption }: Pick<Props, 'editor' | 'hasCaption'>) => {
  const { form, emailField } = editor;
  const { emailExist, isTaken, checkIfTaken, forget } = useEmailCheck('EmailField');
  useImperativeHandle(emailField, () => ({ checkIfTaken }));

  const change = (typed: string) => {
    form.setValue('email', typed.trim());
    forget();
  };
  const leave = () => {
    checkIfTaken()
      .catch(logUnhandled('EmailField'))
      .finally(() => form.touch('email'));
  };
  return (
    <>
      <TextField
        editor={editor}
        name="email"
        hasCaption={hasCaption}
        isRefused={isTaken}
        onChange={change}
        onBlur={leave}
      />
      <EmailExist
        ref={emailExist}
        userRole={useAppSelector(getUserRole)}
        email={useValue(form, 'email')}
        currentValue={useAppSelector(getUserEmail)}
        style={fieldLook.message}
      />
    </>
  );
};
