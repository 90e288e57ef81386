import { useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Btn } from '@/components/buttons';
import { space } from '@/components/design';
import { useCloseScreen } from '@/components/hooks/useCloseScreen';
import { LabelText } from '@/components/inputs/LabelText';
import { PasswordInput } from '@/components/inputs/PasswordInput';
import { Card } from '@/components/layout/Card';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { usePasswordChange } from './usePasswordChange';

export default function UpdatePassword() {
  const { field, submit, isSubmitting } = usePasswordChange(useCloseScreen());
  const newPassword = useRef<TextInput>(null);
  return (
    <KeyboardScrollView
      keyboardShouldPersistTaps="handled"
      style={styles.screen}
      contentContainerStyle={styles.content}
    >
      <Card style={styles.card}>
        <LabelText text={t('Profile.CURRENT_PASSWORD')} />
        <PasswordInput
          {...field('oldPassword')}
          placeholder={t('Profile.CURRENT_PASSWORD')}
          returnKeyType="next"
          submitBehavior="submit"
          onSubmitEditing={() => newPassword.current?.focus()}
        />
        <LabelText text={t('Profile.NEW_PASSWORD')} style={styles.nextLabel} />
        <PasswordInput
          {...field('password')}
          ref={newPassword}
          placeholder={t('Profile.NEW_PASSWORD')}
          textContentType="newPassword"
          autoComplete="new-password"
          returnKeyType="done"
          onSubmitEditing={submit}
        />
      </Card>
      <View style={styles.footer}>
        <Btn text={t('General.UPDATE')} onPress={submit} aria-busy={isSubmitting} style={isSubmitting && styles.busy} />
      </View>
    </KeyboardScrollView>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: colors.bgGreen },
  content: { padding: space.large },
  card: { paddingVertical: space.large },
  nextLabel: { marginTop: space.large },
  footer: { marginTop: space.xLarge },
  busy: { opacity: 0.6 },
});
