import type { PictureFile } from '@/core/api';
import { mixed, object, phoneValidator, string } from '@/core/forms';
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

export const contactSchema = object({
  phone: phoneValidator.required('Registration.EMPTY_PHONE_NUMBER'),
  city: string().required('Registration.EMPTY_CITY'),
  photo: mixed().required('Registration.PHOTO_EMPTY'),
});
