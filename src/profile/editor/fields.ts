import {
  companyIcon,
  emailIcon,
  nameIcon,
  organizationIcon,
  phoneIcon,
  pinIcon,
  siteIcon,
  zipCodeIcon,
} from '@/components/icons';
import type { UserProfile } from '@/core/api';
import { array, asDecimal, mixed, phoneValidator, priceValidator, string, vatValidator } from '@/core/forms';
import { getCountryWithTranslationsByOriginalName } from '@/core/settings';
import { unchangedMaterials } from './materials/materialsChangeSet';
import type { Fields, FormSources, TextControl } from './profileValues';

const stored =
  <Name extends keyof UserProfile>(name: Name) =>
  ({ profile }: FormSources) =>
    profile[name];

const storedOrEmpty =
  <Name extends keyof UserProfile>(name: Name) =>
  ({ profile }: FormSources) =>
    profile[name] ?? '';

const picture = (name: 'photo' | 'headerPhoto'): Fields['photo'] => ({
  initial: ({ profile }) => (profile[name] ? { uri: profile[name] } : null),
  travelsApart: true,
});

/** While the list of countries is missing, the stored name has to do in every language. */
const storedCountry = ({ profile: { country }, countries }: FormSources) => {
  if (!country) return null;
  if (!countries) return { originalName: country, englishName: country, swedishName: country };
  return getCountryWithTranslationsByOriginalName(countries, country) ?? null;
};

const trim = (typed: string) => typed.trim();
const sentences = { autoCapitalize: 'sentences' } as const;
const amount = { clean: asDecimal, input: { keyboardType: 'decimal-pad' } } as const;

const cityControl: TextControl = { label: 'General.CITY', icon: pinIcon, input: sentences };
const addressControl: TextControl = { label: 'Profile.ADDRESS', icon: pinIcon, input: sentences };
const zipCodeControl: TextControl = { label: 'Profile.ZIP_CODE', icon: zipCodeIcon };
const phoneControl: TextControl = {
  label: 'Profile.PHONE',
  icon: phoneIcon,
  trimsOnLeaving: true,
  input: { keyboardType: 'phone-pad' },
};

const common = {
  photo: picture('photo'),
  headerPhoto: picture('headerPhoto'),
  name: {
    initial: storedOrEmpty('name'),
    control: { label: 'Registration.FULL_NAME', icon: nameIcon, trimsOnLeaving: true, input: sentences },
    rule: string().required('Registration.EMPTY_FULL_NAME'),
  },
  country: {
    initial: storedCountry,
    rule: mixed().required('Registration.EMPTY_COUNTRY'),
    send: (country) => country?.originalName ?? null,
  },
} satisfies Fields;

export const districtName = (district: string | { name: string } | null | undefined) =>
  (typeof district === 'string' ? district : district?.name) || null;

const email: Fields['email'] = {
  initial: storedOrEmpty('email'),
  control: {
    label: 'Profile.EMAIL',
    icon: emailIcon,
    input: { keyboardType: 'email-address', autoComplete: 'email', autoCorrect: false },
  },
  rule: string().email('Registration.INCORRECT_EMAIL').required('General.EMPTY_EMAIL'),
};

export const riderFields: Fields = {
  ...common,
  district: { initial: storedOrEmpty('district'), send: districtName },
  city: { initial: storedOrEmpty('city'), control: cityControl },
  email,
  dateOfBirth: {
    initial: ({ profile }) => (profile.dateOfBirth ? new Date(profile.dateOfBirth) : undefined),
    send: (date) => date?.toISOString(),
  },
  phone: { initial: storedOrEmpty('phone'), control: { ...phoneControl, clean: trim }, rule: phoneValidator },
  address: { initial: storedOrEmpty('address'), control: addressControl },
  zipCode: { initial: storedOrEmpty('zipCode'), control: zipCodeControl },
};

export const trainerFields: Fields = {
  ...common,
  district: { initial: stored('district'), send: districtName },
  city: { initial: stored('city'), control: cityControl, rule: string().required('Registration.EMPTY_CITY') },
  address: { initial: stored('address'), control: addressControl },
  zipCode: { initial: stored('zipCode'), control: zipCodeControl },
  languages: { initial: stored('languages') },
  trainingDurations: { initial: stored('trainingDurations') },
  currentStudentsOnly: { initial: stored('currentStudentsOnly') },
  competences: {
    initial: ({ profile }) => profile.competences ?? [],
    rule: array().min(1, 'Registration.EMPTY_COMPETENCE'),
    send: (competences) => competences?.map(({ id }) => String(id)),
  },
  summary: { initial: storedOrEmpty('summary'), control: { label: 'Profile.SUMMARY', input: sentences } },
  currency: { initial: stored('currency') },
  priceTitle: { initial: () => '', control: { label: 'Profile.TRAINING', input: sentences }, travelsApart: true },
  price: {
    initial: () => null,
    control: { label: 'Profile.PRICE', ...amount },
    rule: priceValidator,
    travelsApart: true,
  },
  prices: { initial: stored('prices') },
  price45Min: {
    initial: ({ profile }) => String(profile.price45Min || ''),
    control: { label: 'General.TRAINING_45_MIN', ...amount },
    rule: priceValidator,
    send: (price) => price || 0,
  },
  vatPercentage: {
    initial: ({ profile }) => String(profile.vatPercentage ?? 0),
    control: { label: 'General.INCLUDE_VAT', ...amount },
    rule: vatValidator,
  },
  taxCertificate: { initial: stored('taxCertificate') },
  liabilityInsurance: { initial: stored('liabilityInsurance') },
  webSite: {
    initial: storedOrEmpty('webSite'),
    control: {
      label: 'Profile.SITE',
      icon: siteIcon,
      trimsOnLeaving: true,
      input: { keyboardType: 'url', autoCorrect: false },
    },
  },
  phone: {
    initial: storedOrEmpty('phone'),
    control: phoneControl,
    rule: phoneValidator.required('Registration.EMPTY_PHONE_NUMBER'),
  },
  companyName: {
    initial: stored('companyName'),
    control: { label: 'Profile.COMPANY_NAME', icon: companyIcon, trimsOnLeaving: true },
  },
  organizationNumber: {
    initial: stored('organizationNumber'),
    control: { label: 'Profile.ORGANIZATION_NUMBER', icon: organizationIcon, trimsOnLeaving: true },
  },
  email,
  age: { initial: storedOrEmpty('age') },
  materials: { initial: ({ materials }) => unchangedMaterials(materials), travelsApart: true },
};
