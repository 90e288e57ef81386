import { mdiCheck } from '@mdi/js';
import { FastField, type FastFieldProps, Formik } from 'formik';
import { Animated, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { RolePicker } from '@/components/buttons/RolePicker';
import { space } from '@/components/design';
import { TovanikLogo } from '@/components/icons/ownDrawings';
import { Input } from '@/components/inputs/Input';
import { MarnfeldSpinnerBtn } from '@/components/marnfeld/MarnfeldSpinnerBtn';
import { object, string } from '@/core/forms';
import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { UserRole } from '@/core/settings';
import { colors, font, size } from '@/core/theme';
import { useAnnouncement } from '@/platform/announcement';
import { ErrorBand } from './ErrorBand';
import { FormPanel } from './FormPanel';
import { fieldLook } from './fieldLook';
import { useFormHandle } from './useFormHandle';
import { useKeyboardProgress } from './useKeyboardProgress';
import { type ResetValues, usePasswordReset } from './usePasswordReset';

export const RestorePassword = ({ handleBackPress }: { handleBackPress: () => void }) => {
  const { isSuccess, isSending, errorCode, send } = usePasswordReset();
  const { form, submit } = useFormHandle<ResetValues>();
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
      <Formik innerRef={form} initialValues={emptyForm} validationSchema={schema} onSubmit={send}>
        <View style={styles.fields}>
          <FastField name="role">{renderRole}</FastField>
          <FastField name="email">{renderEmail}</FastField>
        </View>
      </Formik>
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

const emptyForm: ResetValues = { role: UserRole.RIDER, email: '' };

const EMPTY_EMAIL: TextKey = 'General.EMPTY_EMAIL';
const INCORRECT_EMAIL: TextKey = 'Registration.INCORRECT_EMAIL';
const messages = [EMPTY_EMAIL, INCORRECT_EMAIL];
const schema = object({ email: string().required(EMPTY_EMAIL).email(INCORRECT_EMAIL) });

const renderRole = ({ field, form }: FastFieldProps<UserRole>) => (
  <RolePicker role={field.value} onChange={form.handleChange(field.name)} />
);

const renderEmail = ({ field, meta, form }: FastFieldProps<string>) => {
  const message = meta.touched && messages.find((key) => key === meta.error);
  return (
    <>
      <Input
        {...fieldLook}
        value={field.value}
        onChange={(text) => form.handleChange(field.name)(text.trim())}
        onBlur={form.handleBlur(field.name)}
        placeholder={t('General.EMAIL')}
        keyboardType="email-address"
        textContentType="username"
        autoComplete="username"
        autoCorrect={false}
        spellCheck={false}
        returnKeyType="send"
        onSubmitEditing={() => form.submitForm().catch(logUnhandled('RestorePassword'))}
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
