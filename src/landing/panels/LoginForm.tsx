import { type RefObject, useRef } from 'react';
import { Animated, StyleSheet, type TextInput, useWindowDimensions, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { ParameterSegmentTabs } from '@/components/buttons/ParameterSegmentTabs';
import { space } from '@/components/design';
import { TovanikLogo } from '@/components/icons/ownDrawings';
import { Field, type Form } from '@/components/inputs/form';
import { Input } from '@/components/inputs/Input';
import { PasswordInput } from '@/components/inputs/PasswordInput';
import { t } from '@/core/i18n/first';
import { UserRole } from '@/core/settings';
import { colors, font } from '@/core/theme';
import { ErrorLine } from './ErrorLine';
import { FormPanel } from './FormPanel';
import { fieldLook } from './fieldLook';
import { LoginFooter, type LoginFooterProps } from './LoginFooter';
import type { LoginValues } from './loginValues';
import { useKeyboardProgress } from './useKeyboardProgress';

export type LoginFormProps = LoginFooterProps & {
  form: Form<LoginValues>;
  onBackPress: () => void;
  onRoleChange: (role: UserRole) => void;
  onSubmit: () => void;
  emailField: RefObject<TextInput | null>;
};

/** From 0 to 1: on a low screen the room around the title goes first, so that all buttons are in sight. */
const useRoominess = () => {
  const { height } = useWindowDimensions();
  return Math.min(1, Math.max(0, (height - 568) / 172));
};

const oneSentencePerLine = (text: string) => text.replace('. ', '.\n');

const ROLES = [UserRole.RIDER, UserRole.TRAINER];

export const LoginForm = ({ form, onBackPress, onRoleChange, onSubmit, emailField, ...footer }: LoginFormProps) => {
  const passwordField = useRef<TextInput>(null);
  const keyboardProgress = useKeyboardProgress();
  const roominess = useRoominess();
  // The title keeps its height when it shrinks: a low screen needs that for the button above the keyboard.
  const emptyLine = 16 * (1 - roominess);
  const between = (hidden: number, shown: number) =>
    keyboardProgress.interpolate({ inputRange: [0, 1], outputRange: [hidden, shown] });

  return (
    <FormPanel onBackPress={onBackPress} style={styles.content}>
      <TovanikLogo width={150} height={18} style={styles.logo} />
      <Animated.Text
        accessibilityRole="header"
        style={[
          styles.title,
          {
            marginTop: between(13 + 123 * roominess, 13 - emptyLine),
            marginBottom: between(16 + 39 * roominess, -emptyLine),
            transform: [{ scale: between(1, 0.5) }],
          },
        ]}
      >
        {oneSentencePerLine(t('Landing.LOGIN.WELCOME_BACK'))}
      </Animated.Text>
      <Field form={form} name="Role">
        {({ value }) => (
          <ParameterSegmentTabs
            tabs={[{ title: t('Profile.RIDER') }, { title: t('Profile.TRAINER_EXPERT') }]}
            selectedTab={ROLES.indexOf(value)}
            onPress={(index) => onRoleChange(ROLES[index] ?? UserRole.RIDER)}
          />
        )}
      </Field>
      <Field form={form} name="Email">
        {({ value, fault, onChange, onBlur }) => (
          <>
            <Input
              {...fieldLook}
              ref={emailField}
              value={value}
              onChange={(text) => onChange(text.trim())}
              onBlur={onBlur}
              placeholder={t('General.EMAIL').toLowerCase()}
              keyboardType="email-address"
              autoCorrect={false}
              spellCheck={false}
              textContentType="username"
              autoComplete="username"
              returnKeyType="next"
              submitBehavior="submit"
              onSubmitEditing={() => passwordField.current?.focus()}
            />
            <ErrorLine text={fault && t(fault, { defaultValue: fault })} />
          </>
        )}
      </Field>
      <Field form={form} name="Password">
        {({ fault, ...input }) => (
          <>
            <PasswordInput
              {...fieldLook}
              {...input}
              ref={passwordField}
              placeholder={t('General.PASSWORD').toLowerCase()}
              eyeColor={colors.white}
              returnKeyType="go"
              onSubmitEditing={onSubmit}
            />
            <ErrorLine text={fault && t(fault, { defaultValue: fault })} />
          </>
        )}
      </Field>
      <Btn text={t('Landing.LOGIN.LOGIN')} onPress={onSubmit} style={styles.button} />
      <View style={styles.room} />
      <LoginFooter {...footer} height={between(150, 100)} marginTop={between(10 + 20 * roominess, 10)} />
    </FormPanel>
  );
};

const styles = StyleSheet.create({
  content: { paddingTop: 13 },
  logo: { alignSelf: 'center', color: colors.white },
  title: { fontFamily: font.BOLD, fontSize: 26, lineHeight: 32, color: colors.white, textAlign: 'center' },
  button: { height: 48, marginTop: space.xSmall },
  room: { flexGrow: 1 },
});
