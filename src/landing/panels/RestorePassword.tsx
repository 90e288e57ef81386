import { mdiCheck } from '@mdi/js';
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { RolePicker } from '@/components/buttons/RolePicker';
import { space } from '@/components/design';
import { TovanikLogo } from '@/components/icons/ownDrawings';
import { Field, useForm } from '@/components/inputs/form';
import { Input } from '@/components/inputs/Input';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld/MarnfeldSpinnerBtn';
import { object, string } from '@/core/forms';
import type { FirstTextKey } from '@/core/i18n/first';
import { t } from '@/core/i18n/first';
import { UserRole } from '@/core/settings';
import { colors, font, size } from '@/core/theme';
import { useAnnouncement } from '@/platform/announcement';
import { ErrorBand } from './ErrorBand';
import { FormPanel } from './FormPanel';
import { fieldLook } from './fieldLook';
import { useKeyboardProgress } from './useKeyboardProgress';
import { type ResetValues, usePasswordReset } from './usePasswordReset';

export const RestorePassword = ({ handleBackPress }: { handleBackPress: () => void }) => {
  const { isSuccess, isSending, errorCode, send } = usePasswordReset();
  const form = useForm<ResetValues>(() => ({ role: UserRole.RIDER, email: '' }), schema);
  const submit = () => form.submit(send);
  const roomAbove = useRoomAbove();
  useAnnouncement(isSuccess ? t('ForgotPassword.PLEASE_CHECK_YOUR_MAILBOX') : undefined);
  return (
    <FormPanel onBackPress={handleBackPress} style={styles.content}>
      <Animated.View style={{ height: roomAbove }} />
      <TovanikLogo width={280} height={size.isSmall ? 32 : 35} style={styles.logo} />
      <Text style={styles.prompt}>
        <Text style={styles.question}>{t('ForgotPassword.FORGOT_PASSWORD_QUESTION')}</Text>
        {`\n\n${t('ForgotPassword.FILL_IN_ROLE_EMAIL')}`}
      </Text>
      <View style={styles.fields}>
        <Field form={form} name="role">
          {({ value, onChange }) => <RolePicker role={value} onChange={onChange} />}
        </Field>
        <Field form={form} name="email">
          {(field) => <EmailField {...field} onSend={submit} />}
        </Field>
      </View>
      {errorCode && <ErrorBand text={t(errorCode)} />}
      {isSuccess && (
        <Text role="status" style={styles.done}>
          {t('ForgotPassword.PLEASE_CHECK_YOUR_MAILBOX')}
        </Text>
      )}
      <MarnfeldSpinnerBtn
        text={t('General.SEND')}
        onPress={submit}
        disabled={isSending || isSuccess}
        showSpinner={isSending}
        icon={isSuccess ? mdiCheck : undefined}
        iconSize={18}
        style={styles.button}
      />
    </FormPanel>
  );
};

/** The form stands low, for the thumb, until the keyboard needs the room. */
const useRoomAbove = () => {
  const { height } = useWindowDimensions();
  return useKeyboardProgress().interpolate({ inputRange: [0, 1], outputRange: [Math.max(0, height * 0.3 - 120), 0] });
};

const EMPTY_EMAIL: FirstTextKey = 'General.EMPTY_EMAIL';
const INCORRECT_EMAIL: FirstTextKey = 'Registration.INCORRECT_EMAIL';
const messages = [EMPTY_EMAIL, INCORRECT_EMAIL];
const schema = object({ email: string().required(EMPTY_EMAIL).email(INCORRECT_EMAIL) });

type EmailProps = {
  value: string;
  fault: string | undefined;
  onChange(typed: string): void;
  onBlur(): void;
  onSend(): void;
};

const EmailField = ({ value, fault, onChange, onBlur, onSend }: EmailProps) => {
  const message = messages.find((key) => key === fault);
  return (
    <>
      <Input
        {...fieldLook}
        value={value}
        onChange={(text) => onChange(text.trim())}
        onBlur={onBlur}
        placeholder={t('General.EMAIL')}
        keyboardType="email-address"
        textContentType="username"
        autoComplete="username"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="send"
        onSubmitEditing={onSend}
        aria-invalid={Boolean(message)}
      />
      {message && <ErrorBand text={t(message)} />}
    </>
  );
};

const styles = StyleSheet.create({
  content: {
    gap: space.xLarge,
    paddingTop: space.xxLarge,
    paddingBottom: space.xLarge,
  },
  logo: { alignSelf: 'center', maxWidth: '100%', color: colors.white },
  prompt: { fontFamily: font.REGULAR, fontSize: font.normal, lineHeight: 21, color: colors.white, textAlign: 'center' },
  question: { fontFamily: font.BOLD },
  fields: { gap: space.large },
  done: { fontFamily: font.BOLD, fontSize: font.normal, lineHeight: 21, color: colors.white, textAlign: 'center' },
  button: { height: 48 },
});
