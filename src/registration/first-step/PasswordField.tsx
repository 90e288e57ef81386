import { memo, type Ref } from 'react';
import { StyleSheet, type TextInput } from 'react-native';
import { space } from '@/components/design';
import { PasswordInput } from '@/components/inputs';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { FieldSetters } from '../steps/formFields';

type Props = { ref: Ref<TextInput>; value: string; error?: string; setters: FieldSetters };

export const PasswordField = memo(function PasswordField({ ref, value, error, setters }: Props) {
  return (
    <PasswordInput
      ref={ref}
      value={value}
      error={error}
      placeholder={t('General.PASSWORD')}
      textContentType="newPassword"
      autoComplete="new-password"
      placeholderTextColor={colors.steelGray}
      returnKeyType="done"
      onChange={(text) => setters.setFieldValue('password', text)}
      onBlur={() => setters.setFieldTouched('password')}
      style={styles.field}
      styleContainer={error ? styles.aboveNext : undefined}
    />
  );
});

const styles = StyleSheet.create({
  field: { height: 52, borderBottomColor: colors.mintGreen },
  aboveNext: { marginBottom: space.small },
});
