/*
 * Shows the first registration step for riders and trainers alike. `RegistrationFirstScreen` sets
 * up the form and what happens at its end, and `FirstStep` draws the fields, the consents and the
 * slider. A press on the slider goes through `useSignUpPress`, which is given the form and
 * `submit`; while `isRegistering` holds, a loading screen takes the place of the fields.
 */
import { useEffect, useRef } from 'react';
import { StyleSheet, Text, type TextInput } from 'react-native';
import { space, text } from '@/components/design';
import { ColorfulSvg } from '@/components/icons';
import { ValidationError } from '@/components/inputs';
import { Field } from '@/components/inputs/form';
import { LoadingScreen } from '@/components/screen-states';
import type { Country } from '@/core/api';
import { t } from '@/core/i18n/first';
import { getCountryNameBasedOnLocaleTraslation, type UserRole } from '@/core/settings';
import { colors } from '@/core/theme';
import { attribution } from '@/platform/attribution';
import { useAppSelector } from '@/state/hooks';
import type { RegistrationParams } from '../registrationParams';
import { FormBand } from '../steps/FormBand';
import { FormInput } from '../steps/FormInput';
import { Slider } from '../steps/Slider';
import { StepFrame } from '../steps/StepFrame';
import { Consents } from './Consents';
import { CountryRow } from './CountryRow';
import { EmailField } from './EmailField';
import type { FirstStepForm, FirstStepValues } from './firstStepForm';
import { PasswordField } from './PasswordField';
import { type RegistrationNavigation, useFirstStepEnd } from './useFirstStepEnd';
import { useFirstStepForm } from './useFirstStepForm';
import { useSignUpPress } from './useSignUpPress';
import { withInvitationToken } from './withInvitationToken';

type Props = {
  navigation: RegistrationNavigation;
  params?: RegistrationParams;
  type: UserRole;
  /** Without one, this step is the whole registration. */
  nextScreen?: 'RegistrationTrainerStep2';
  /**
   * With a count the slider shows this step as number 1 of it; without one it carries the sign-up
   * text.
   */
  stepsCount?: number;
};

/**
 * `type` and `nextScreen` are used up here: they shape the form and the submission, and
 * `FirstStep` sees them only through `form` and `submit`.
 */
export const RegistrationFirstScreen = ({ type, nextScreen, ...rest }: Props) => {
  const { isRegistering, submit } = useFirstStepEnd(rest.navigation, nextScreen);
  const { form, countries } = useFirstStepForm(type, rest.params);
  // Logged after the first render and not at each keystroke, since the effect depends on `type`
  // alone.
  useEffect(() => attribution.logEvent(`${type} registration 1st step`), [type]);
  return <FirstStep {...rest} form={form} countries={countries} isRegistering={isRegistering} submit={submit} />;
};

type FirstStepProps = Omit<Props, 'type' | 'nextScreen'> & {
  form: FirstStepForm;
  /**
   * Derived from the hook, so the list's type follows it without being written twice.
   */
  countries: ReturnType<typeof useFirstStepForm>['countries'];
  isRegistering: boolean;
  submit: (values: FirstStepValues) => Promise<void>;
};

const FirstStep = withInvitationToken(({ form, countries, submit, ...props }: FirstStepProps) => {
  const { isRegistering, stepsCount, navigation } = props;
  const passwordField = useRef<TextInput>(null);
  // `emailField` and `scrollView` are refs made by the hook. They have to stay attached to the
  // e-mail row and the frame below for the hook to reach them.
  const { emailField, scrollView, press, isWaiting } = useSignUpPress(form, submit);
  // A refused registration leaves its message in the store, not in the form, so it is shown apart
  // from the fields' own errors.
  const refusal = useAppSelector(({ registration }) => registration.error);
  // Taken from the initial values because they tell how the person arrived, which typing does not
  // change.
  const { registeringViaSocialProvider, initialEmail, isSocialProviderDataLost } = form.getInitialValues();
  // An address that came from the outside service cannot be edited, and the name row then has no
  // next field. If the service gave none, the row stays open for typing. The password row is left
  // out in both cases.
  const isEmailLocked = registeringViaSocialProvider && initialEmail !== '';

  const openCountries = () => {
    navigation.navigate('SearchScreen', {
      searchList: countries,
      // The first argument is ignored, as this list fills only `country`.
      setFieldValue: (_, country: Country) => form.setValue('country', country),
      fieldName: 'country',
    });
    // The row has no text input to leave, so opening the list counts as the visit, whether or not
    // a country is chosen there.
    form.touch('country');
  };

  // Stays below the hooks: React needs the same hooks in each render, and an earlier return would
  // skip some once registering begins.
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
      {isSocialProviderDataLost && <Text style={styles.lostData}>{t('Registration.LOST_APPLE_SSO_PROFILE_DATA')}</Text>}
      <FormBand>
        <FormInput
          form={form}
          name="fullName"
          trimsOnLeaving
          placeholder={t('Profile.NAME')}
          autoCapitalize="words"
          autoComplete="name"
          nextField={isEmailLocked ? undefined : emailField}
        />
        <EmailField
          ref={emailField}
          form={form}
          editable={!isEmailLocked}
          nextField={registeringViaSocialProvider ? undefined : passwordField}
        />
        {!registeringViaSocialProvider && <PasswordField ref={passwordField} form={form} />}
        <Field form={form} name="country">
          {({ value, fault }) => (
            <CountryRow country={getCountryNameBasedOnLocaleTraslation(value)} error={fault} onPress={openCountries} />
          )}
        </Field>
        {refusal ? <ValidationError text={refusal} style={styles.refusal} /> : null}
      </FormBand>
      <Consents form={form} navigation={navigation} />
    </StepFrame>
  );
});

/**
 * In `lostData` the keys after the spread win over those of `text.subtitle`.
 */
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
