import type { NewUser } from '@/core/api';
import { object, priceValidator, vatValidator } from '@/core/forms';
import { timeZoneName } from '@/core/i18n';
import { settings, UserRole } from '@/core/settings';
import type { SignUpRecord } from '@/state/profile';

export type PriceValues = { price: string; currency: string; vatPercentage: string };

export const priceValuesOf = ({ price, currency, vatPercentage }: SignUpRecord): PriceValues => ({
  price: price ?? '',
  currency: currency ?? settings.currency,
  vatPercentage: vatPercentage ?? '',
});

export const priceSchema = object({ price: priceValidator, vatPercentage: vatValidator });

/** All that the four steps have asked. */
export const toNewTrainer = (data: SignUpRecord, { price, currency, vatPercentage }: PriceValues): NewUser => ({
  type: UserRole.TRAINER,
  name: data.name,
  email: data.email,
  password: data.password,
  country: data.country?.originalName ?? '',
  deviceCountry: data.deviceCountry,
  newsLetter: data.newsLetter ?? false,
  invitationToken: data.invitationToken,
  signInMethod: data.signInMethod ?? undefined,
  facebookUserId: data.facebookUserId ?? undefined,
  phone: data.phone,
  city: data.city,
  zipCode: data.zipCode ?? '',
  address: data.address ?? '',
  languages: data.languages,
  competences: [...data.competences],
  companyName: data.companyName,
  organizationNumber: data.organizationNumber,
  taxCertificate: data.taxCertificate ?? false,
  liabilityInsurance: data.liabilityInsurance ?? false,
  // The picture follows once the trainer is signed in.
  photo: '',
  price45Min: price,
  currency,
  vatPercentage,
  prices: [],
  offset: -new Date().getTimezoneOffset(),
  trainerTimeZone: timeZoneName,
});
