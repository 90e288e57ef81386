import type { PictureFile } from '@/core/api';
import { mixed, object, string } from '@/core/forms';
import { phoneRegExp } from '@/core/settings';
import type { SignUpRecord } from '@/state/profile';

export type ContactValues = {
  photo: PictureFile | null;
  phone: string;
  city: string;
  zipCode: string;
  address: string;
  languages: number[];
};

export const contactValuesOf = (data: SignUpRecord, photo: PictureFile | null): ContactValues => ({
  photo,
  phone: data.phone,
  city: data.city,
  zipCode: data.zipCode ?? '',
  address: data.address ?? '',
  languages: data.languages,
});

/** A field shows the first of its messages that applies. */
export const contactSchema = object({
  phone: string()
    .matches(phoneRegExp, 'Registration.INVALID_PHONE_NUMBER')
    .min(3, 'Registration.SHORT_PHONE_NUMBER')
    .max(20, 'Registration.LONG_PHONE_NUMBER')
    .required('Registration.EMPTY_PHONE_NUMBER'),
  city: string().required('Registration.EMPTY_CITY'),
  photo: mixed().required('Registration.PHOTO_EMPTY'),
});
