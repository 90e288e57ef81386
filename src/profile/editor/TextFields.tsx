import { useContext } from 'react';
import { EmailExist } from '@/components/inputs/EmailExist';
import { Input, type InputProps } from '@/components/inputs/Input';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { useAppSelector } from '@/state/hooks';
import { getUserEmail, getUserRole } from '@/state/profile';
import { FieldRow, fieldLook } from './FieldRow';
import { EmailCheckContext, useForm, useTextInput, useValue } from './formContext';
import type { TextName } from './profileValues';

type Props = Pick<InputProps, 'onChange' | 'onBlur'> & {
  name: TextName;
  /** The label stands before the text, in place of being its placeholder. */
  hasCaption?: boolean;
  /** Follows the label. */
  unit?: string;
  isRefused?: boolean;
};

export const TextField = ({ name, hasCaption = false, unit, isRefused, ...handlers }: Props) => {
  const input = useTextInput(name);
  const label = unit ? `${input.accessibilityLabel} ${unit}` : input.accessibilityLabel;
  const icon = useForm().fields[name]?.control?.icon;
  return (
    <FieldRow name={name} icon={icon} caption={hasCaption ? label : undefined} isRefused={isRefused}>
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
};

export const AdditionalField = (props: Omit<Props, 'hasCaption'>) => <TextField {...props} hasCaption />;

/** Asks, when it is left, whether another account of the same role has the address. */
export const EmailField = ({ hasCaption }: Pick<Props, 'hasCaption'>) => {
  const form = useForm();
  const check = useContext(EmailCheckContext);
  const change = (typed: string) => {
    form.type('email', typed);
    check?.forget();
  };
  const leave = () => {
    check
      ?.checkIfTaken()
      .catch(logUnhandled('EmailField'))
      .finally(() => form.touch('email'));
  };
  return (
    <>
      <TextField name="email" hasCaption={hasCaption} isRefused={check?.isTaken} onChange={change} onBlur={leave} />
      <EmailExist
        ref={check?.emailExist}
        userRole={useAppSelector(getUserRole)}
        email={useValue('email')}
        currentValue={useAppSelector(getUserEmail)}
        style={fieldLook.message}
      />
    </>
  );
};
