import { memo, type Ref, useImperativeHandle, useRef, useState } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { space } from '@/components/design';
import { EmailExist } from '@/components/inputs';
import { useEmailCheck } from '@/components/inputs/useEmailCheck';
import { sleep } from '@/core/events';
import { t } from '@/core/i18n';
import { isIOS, type UserRole } from '@/core/settings';
import { EmailCorrectionSuggestion } from '../email-correction/EmailCorrectionSuggestion';
import { type EmailCorrection, findEmailCorrection } from '../email-correction/findEmailCorrection';
import type { FieldSetters } from '../steps/formFields';
import { TextRow, type TextRowProps } from '../steps/TextRow';

export type EmailFieldHandle = {
  focus: () => void;
  checkIfTaken: ReturnType<typeof useEmailCheck>['checkIfTaken'];
};

type Props = Pick<TextRowProps, 'error' | 'nextField' | 'editable'> & {
  ref: Ref<EmailFieldHandle>;
  role: UserRole;
  value: string;
  setters: FieldSetters;
};

export const EmailField = memo(function EmailField({ ref, role, value, setters, ...rest }: Props) {
  const { setFieldValue, setFieldTouched } = setters;
  const field = useRef<TextInput>(null);
  const { emailExist, isTaken, checkIfTaken, forget } = useEmailCheck('Registration');
  const [correction, setCorrection] = useState<EmailCorrection | null>(null);
  useImperativeHandle(ref, () => ({ focus: () => field.current?.focus(), checkIfTaken }));

  const check = async () => {
    try {
      if ((await checkIfTaken()) !== undefined) setFieldTouched('email');
    } catch {
      // Logged already. The press on the button asks again.
    }
  };

  const acceptCorrection = async (email: string) => {
    setFieldValue('email', email);
    setCorrection(null);
    forget();
    // The check asks about the address that has been drawn.
    await sleep(0);
    await check();
  };

  return (
    <>
      <TextRow
        {...rest}
        ref={field}
        value={value}
        placeholder={t('General.EMAIL')}
        keyboardType="email-address"
        autoCorrect={false}
        autoComplete={isIOS ? 'username' : 'username-new'}
        isRefused={isTaken}
        onChange={(text) => {
          setFieldValue('email', text.trim());
          forget();
        }}
        onBlur={() => {
          setCorrection(findEmailCorrection(value));
          check();
        }}
      />
      <EmailExist ref={emailExist} userRole={role} email={value} style={styles.taken} />
      <EmailCorrectionSuggestion correction={correction} onAcceptCorrection={acceptCorrection} />
    </>
  );
});

const styles = StyleSheet.create({
  taken: { marginTop: space.xSmall, marginBottom: space.small },
});
