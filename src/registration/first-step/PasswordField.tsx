/*
 * Ties the password input to the form's `password` field. A fault is taken as the key of a text
 * and is also given as the default for it. The ref reaches the input itself, so the e-mail row can
 * name it as the next field.
 */
import type { Ref } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { space } from '@/components/design';
import { PasswordInput } from '@/components/inputs';
import { Field } from '@/components/inputs/form';
import { t } from '@/core/i18n/first';
import { colors } from '@/core/theme';
import type { FirstStepForm } from './firstStepForm';

type Props = { ref: Ref<TextInput>; form: FirstStepForm };

export const PasswordField = ({ ref, form }: Props) => (
  <Field form={form} name="password">
    {({ fault, ...input }) => (
      <PasswordInput
        {...input}
        ref={ref}
        error={fault && t(fault, { defaultValue: fault })}
        placeholder={t('General.PASSWORD')}
        textContentType="newPassword"
        autoComplete="new-password"
        placeholderTextColor={colors.steelGray}
        returnKeyType="done"
        style={styles.field}
        styleContainer={fault ? styles.aboveNext : undefined}
      />
    )}
  </Field>
);

/**
 * `aboveNext` applies only while there is a fault, to part its text from the row below.
 */
const styles = StyleSheet.create({
  field: { height: 52, borderBottomColor: colors.mintGreen },
  aboveNext: { marginBottom: space.small },
});
