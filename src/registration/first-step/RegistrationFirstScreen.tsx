import { useCallback, useEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { ValidationError } from '@/components/inputs';
import { LoadingScreen } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { getCountryNameBasedOnLocaleTraslation, type UserRole } from '@/core/settings';
import { colors } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { useAppSelector } from '@/state/hooks';
import type { RegistrationParams } from '../registrationParams';
import { FormBand } from '../steps/FormBand';
import { FormInput } from '../steps/FormInput';
import { messageOf, useFieldSetters } from '../steps/formFields';
import { Slider } from '../steps/Slider';
import { StepFrame } from '../steps/StepFrame';
import { Consents } from './Consents';
import { CountryRow } from './CountryRow';
import { EmailField } from './EmailField';
import { PasswordField } from './PasswordField';
import { type FirstStepForm, useFirstStepForm } from './useFirstStepForm';
import { useSignUpPress } from './useSignUpPress';
import { type RegistrationNavigation, useSubmission } from './useSubmission';
import { withInvitationToken } from './withInvitationToken';

type Props = {
  navigation: RegistrationNavigation;
  params?: RegistrationParams;
  type: UserRole;
  /** Without one, this step is the whole registration. */
  nextScreen?: 'RegistrationTrainerStep2';
  stepsCount?: number;
};

export const RegistrationFirstScreen = ({ type, nextScreen, ...rest }: Props) => {
  const { isRegistering, submit } = useSubmission(rest.navigation, nextScreen);
  const form = useFirstStepForm(type, rest.params, submit);
  useEffect(() => attribution.logEvent(`${type} registration 1st step`), [type]);
  return <FirstStep {...rest} form={form} isRegistering={isRegistering} />;
};

type FirstStepProps = Omit<Props, 'type' | 'nextScreen'> & { form: FirstStepForm; isRegistering: boolean };

const FirstStep = withInvitationToken(({ form, isRegistering, stepsCount, navigation }: FirstStepProps) => {
  const { values, setFieldValue, setFieldTouched, countries } = form;
  const setters = useFieldSetters(form);
  const passwordField = useRef<TextInput>(null);
  const { emailField, scrollView, press, isWaiting } = useSignUpPress(form);
  const refusal = useAppSelector(({ registration }) => registration.error);
  const isEmailLocked = values.registeringViaSocialProvider && values.initialEmail !== '';

  const openCountries = useCallback(() => {
    navigation.navigate('SearchScreen', { searchList: countries, setFieldValue, fieldName: 'country' });
    setFieldTouched('country');
  }, [navigation, countries, setFieldValue, setFieldTouched]);

  if (isRegistering) return <LoadingScreen text={t('General.DATA_IS_BEING_SAVED')} />;
  return (
    <StepFrame
      scrollView={scrollView}
      navigation={navigation}
      footer={
        stepsCount ? (
          <Slider onPress={press} isWaiting={isWaiting} activeStep={1} stepsCount={stepsCount} showPaginationDots />
        ) : (
          <Slider onPress={press} isWaiting={isWaiting} text={t('Registration.SIGN_UP')} />
        )
      }
    >
      <ColorfulSvg.TovanikLogo style={styles.logo} />
      {values.isSocialProviderDataLost && (
        <Text style={styles.lostData}>{t('Registration.LOST_APPLE_SSO_PROFILE_DATA')}</Text>
      )}
      <FormBand>
        <FormInput
          name="fullName"
          value={values.fullName}
          error={messageOf(form, 'fullName')}
          setters={setters}
          trimsOnLeaving
          placeholder={t('Profile.NAME')}
          autoCapitalize="words"
          autoComplete="name"
          nextField={isEmailLocked ? undefined : emailField}
        />
        <EmailField
          ref={emailField}
          role={values.type}
          value={values.email}
          error={messageOf(form, 'email')}
          setters={setters}
          editable={!isEmailLocked}
          nextField={values.registeringViaSocialProvider ? undefined : passwordField}
        />
        {!values.registeringViaSocialProvider && (
          <PasswordField
            ref={passwordField}
            value={values.password}
            error={messageOf(form, 'password')}
            setters={setters}
          />
        )}
        <CountryRow
          country={getCountryNameBasedOnLocaleTraslation(values.country)}
          error={messageOf(form, 'country')}
          onPress={openCountries}
        />
        {refusal ? <ValidationError text={refusal} style={styles.refusal} /> : null}
      </FormBand>
      <Consents form={form} navigation={navigation} />
    </StepFrame>
  );
});

const styles = StyleSheet.create({
  logo: { alignSelf: 'center', marginBottom: space.xLarge, color: colors.deepGreen },
  lostData: {
    ...text.subtitle,
    marginBottom: space.large,
    paddingHorizontal: space.xLarge,
    color: colors.red,
    textAlign: 'center',
  },
  refusal: { marginVertical: space.medium },
});
