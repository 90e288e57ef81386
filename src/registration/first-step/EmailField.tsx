/*
 * Ties the e-mail row to the form, asks whether the address is taken and offers a correction for a
 * mistyped domain. Typing stores the trimmed text and forgets the earlier answer; leaving the
 * field looks for a correction and asks again. The parent can focus the field and put the same
 * question through the ref.
 */
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { space } from '@/components/design';
import { EmailExist } from '@/components/inputs';
import { Field } from '@/components/inputs/form';
import { useEmailCheck } from '@/components/inputs/useEmailCheck';
import { t } from '@/core/i18n/first';
import { isIOS } from '@/core/settings';
import { EmailCorrectionSuggestion } from '../email-correction/EmailCorrectionSuggestion';
import { type EmailCorrection, findEmailCorrection } from '../email-correction/findEmailCorrection';
import { TextRow, type TextRowProps } from '../steps/TextRow';
import type { FirstStepForm } from './firstStepForm';

export type EmailFieldHandle = { focus: () => void; checkIfTaken: () => Promise<boolean | undefined> };

type Props = Pick<TextRowProps, 'nextField' | 'editable'> & { ref: Ref<EmailFieldHandle>; form: FirstStepForm };

export const EmailField = ({ ref, form, ...rest }: Props) => {
  const field = useRef<TextInput>(null);
  const { emailExist, isTaken, checkIfTaken: askWhetherTaken, forget } = useEmailCheck('Registration');
  const [correction, setCorrection] = useState<EmailCorrection | null>(null);
  // Reads the form at the moment of the call, not the value of a render, so `acceptCorrection`
  // asks about the address it has just set.
  const checkIfTaken = () => askWhetherTaken(form.getValues().email);
  // Without a dependency list the handle is renewed after each render, so the parent calls the
  // current `checkIfTaken`.
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), checkIfTaken }));

  // Swallows the failure because `onBlur` does not wait for it, and a rejection there would go
  // unhandled. An undefined answer leaves the field untouched.
  const check = async () => {
    try {
      if ((await checkIfTaken()) !== undefined) form.touch('email');
    } catch {
      // Logged already. The press on the button asks again.
    }
  };

  // The address has to be in the form before `check` reads it, and `forget` comes first so that
  // the answer for the old address is dropped before the new question.
  const acceptCorrection = async (email: string) => {
    form.setValue('email', email);
    setCorrection(null);
    forget();
    await check();
  };

  return (
    <Field form={form} name="email">
      {({ value, fault, onChange }) => (
        <>
          <TextRow
            {...rest}
            ref={field}
            value={value}
            error={fault}
            placeholder={t('General.EMAIL')}
            keyboardType="email-address"
            autoCorrect={false}
            autoComplete={isIOS ? 'username' : 'username-new'}
            isRefused={isTaken}
            onChange={(text) => {
              onChange(text.trim());
              forget();
            }}
            onBlur={() => {
              // Looked up on leaving the field, so half-typed domains bring no offer. A null
              // result closes an earlier one.
              setCorrection(findEmailCorrection(form.getValues().email));
              check();
            }}
          />
          <EmailExist ref={emailExist} userRole={form.getValues().type} email={value} style={styles.taken} />
          <EmailCorrectionSuggestion correction={correction} onAcceptCorrection={acceptCorrection} />
        </>
      )}
    </Field>
  );
};

const styles = StyleSheet.create({
  taken: { marginTop: space.xSmall, marginBottom: space.small },
});
