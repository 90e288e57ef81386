/*
 * Defines the values of the first registration step, how they start, which of them are required
 * and what is handed on. `createInitialValues` fills them from the route's parameters, `schema`
 * checks them, and `toSignUpRecord` picks those the account needs. Fields that only steer the
 * form, such as `initialEmail` and `privacyPolicy`, end here.
 */
import type { Form } from '@/components/inputs/form';
import type { Country, SignInMethod } from '@/core/api';
import { bool, mixed, object, string } from '@/core/forms';
import { i18n } from '@/core/i18n/locale';
import { type CountryNames, swedenCountryTranslations, type UserRole } from '@/core/settings';
import { device } from '@/platform/device';
import type { RegistrationParams } from '../registrationParams';

export type FirstStepValues = {
  type: UserRole;
  fullName: string;
  email: string;
  /**
   * Starts equal to `email`; the screen reads it to see whether the outside service supplied an
   * address.
   */
  initialEmail: string;
  password: string;
  /**
   * Null until one is chosen, which `schema` does not accept. With the locale `sv` it starts as
   * Sweden.
   */
  country: Country | CountryNames | null;
  deviceCountry: string | null;
  /**
   * Has to be true to pass `schema`, whereas `newsLetter` may stay false and is handed on either
   * way.
   */
  privacyPolicy: boolean;
  newsLetter: boolean;
  invitationToken: string | null;
  /**
   * Lifts the demand for a password in `schema` and hides its row.
   */
  registeringViaSocialProvider: boolean;
  isSocialProviderDataLost: boolean;
  signInMethod?: SignInMethod;
  facebookUserId?: string;
};

/**
 * The components of this step share one such object, so a value set by one is what the others
 * read.
 */
export type FirstStepForm = Form<FirstStepValues>;

/**
 * A prefill, even one without name or address, is what marks the person as coming through an
 * outside service. `{ name: 'Tuva' }` gives that name, an empty `email` and
 * `registeringViaSocialProvider` true; no prefill gives empty texts and false. Each call with a
 * prefill makes another password, so the values of one registration have to come from a single
 * call.
 */
export const createInitialValues = (
  type: UserRole,
  { socialProviderPrefill: prefill, signInMethod }: RegistrationParams = {},
): FirstStepValues => ({
  type,
  fullName: prefill?.name ?? '',
  email: prefill?.email ?? '',
  initialEmail: prefill?.email ?? '',
  // Nobody ever types it: this person signs in through the outside service.
  password: prefill ? device.uuidV4() : '',
  country: i18n.locale === 'sv' ? swedenCountryTranslations : null,
  deviceCountry: null,
  privacyPolicy: false,
  newsLetter: false,
  invitationToken: null,
  registeringViaSocialProvider: prefill !== undefined,
  isSocialProviderDataLost: prefill?.isProfileDataLost === true,
  signInMethod,
  facebookUserId: prefill?.facebookUserId,
});

/** Its messages are keys of texts. */
export const schema = object({
  fullName: string().required('Registration.EMPTY_FULL_NAME'),
  email: string().email('Registration.INCORRECT_EMAIL').required('General.EMPTY_EMAIL'),
  password: string().when('registeringViaSocialProvider', ([isViaProvider], password) =>
    isViaProvider ? password : password.required('General.EMPTY_PASSWORD'),
  ),
  country: mixed().required('Registration.EMPTY_COUNTRY'),
  privacyPolicy: bool().oneOf([true], 'Registration.FIELD_IS_REQUIRED'),
});

/** What the first step leaves for the account, or for the steps that follow. */
export const toSignUpRecord = (values: FirstStepValues) => ({
  type: values.type,
  name: values.fullName,
  email: values.email,
  password: values.password,
  country: values.country,
  deviceCountry: values.deviceCountry,
  newsLetter: values.newsLetter,
  invitationToken: values.invitationToken,
  signInMethod: values.signInMethod,
  facebookUserId: values.facebookUserId,
});
