import { type ComponentProps, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space } from '@/components/design';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { Field, type Form, useIsSending } from '@/components/inputs/form';
import { LabelText } from '@/components/inputs/LabelText';
import { PasswordInput } from '@/components/inputs/PasswordInput';
import { Card } from '@/components/layout/Card';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { type Passwords, usePasswordChange } from './usePasswordChange';

export default function UpdatePassword() {
  const { form, refusal, forgetRefusal, submit } = usePasswordChange(useCloseScreen());
  const isSending = useIsSending(form);
  const newPassword = useRef<TextInput>(null);
  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Card style={styles.card}>
        <LabelText text={t('Profile.CURRENT_PASSWORD')} />
        <Password
          form={form}
          name="oldPassword"
          refusal={refusal}
          onType={forgetRefusal}
          placeholder={t('Profile.CURRENT_PASSWORD')}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => newPassword.current?.focus()}
        />
        <LabelText text={t('Profile.NEW_PASSWORD')} style={styles.nextLabel} />
        <Password
          form={form}
          name="password"
          onType={forgetRefusal}
          ref={newPassword}
          placeholder={t('Profile.NEW_PASSWORD')}
          textContentType="newPassword"
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </Card>
      <View style={styles.footer}>
        <Btn text={t('General.UPDATE')} onPress={submit} aria-busy={isSending} style={isSending && styles.busy} />
      </View>
    </KeyboardScrollView>
  );
}

type PasswordProps = ComponentProps<typeof PasswordInput> & {
  form: Form<Passwords>;
  name: keyof Passwords;
  /** Why the server took no new password. */
  refusal?: string;
  onType(): void;
};

const Password = ({ form, name, refusal, onType, ...input }: PasswordProps) => (
  <Field form={form} name={name}>
    {({ value, fault = refusal, onChange, onBlur }) => (
      <PasswordInput
        {...input}
        value={value}
        error={fault && t(fault, { defaultValue: fault })}
        onBlur={onBlur}
        onChange={(typed) => {
          onType();
          onChange(typed);
        }}
      />
    )}
  </Field>
);

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.bgGreen },
  content: { padding: space.large },
  card: { paddingVertical: space.large },
  nextLabel: { marginTop: space.large },
  footer: { marginTop: space.xLarge },
  busy: { opacity: 0.6 },
});
