import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  type Country,
  type NewUser,
  type PictureFile,
  postRegisterUser,
  type SignInMethod,
  uploadImage,
} from '@/core/api';
import type { CountryNames } from '@/core/settings';
import { defineAction, defineRequest } from '@/core/store';
import { errorText } from '../errorText';

/** What the registration screens have collected so far. */
export type SignUpRecord = {
  name: string;
  email: string;
  password: string;
  city: string;
  competences: string | string[];
  photo: string;
  type: string;
  district: string;
  phone: string;
  languages: number[];
  country: Country | CountryNames | null;
  deviceCountry: string | null;
  price?: string;
  currency?: string;
  vatPercentage: string | null;
  invitationToken: string | null;
  signInMethod?: SignInMethod | null;
  facebookUserId?: string | null;
  newsLetter?: boolean;
  address?: string;
  zipCode?: string;
  companyName?: string;
  organizationNumber?: string;
  taxCertificate?: boolean;
  liabilityInsurance?: boolean;
};

type Registration = {
  data: SignUpRecord;
  error: string | null;
  loading: boolean;
  photo: PictureFile | null;
};

const initialState: Registration = {
  data: {
    name: '',
    email: '',
    password: '',
    city: '',
    competences: '',
    photo: '',
    type: '',
    district: '',
    phone: '',
    languages: [],
    country: null,
    deviceCountry: null,
    vatPercentage: null,
    invitationToken: null,
    signInMethod: null,
    facebookUserId: null,
  },
  error: null,
  loading: false,
  photo: null,
};

const saving = defineAction<{ data: Partial<SignUpRecord> }>('SAVE_REGISTRATION_DATA');
const choosingPhoto = defineAction<{ photo: PictureFile | null }>('SET_PHOTO');
const registering = defineRequest<ApiResponse>('REGISTRATION');
const savingHeaderPhoto = defineRequest<ApiResponse<{ url: string }>>('SAVE_HEADER_PHOTO');

export const saveRegistrationData = (data: Partial<SignUpRecord>) => saving({ data });
/** The next person to register in this run of the app must not find these answers. */
export const leaveRegistration = defineAction('REGISTRATION_LEFT');
export const setPhoto = (photo: PictureFile | null) => choosingPhoto({ photo });
export const registerUser = (user: NewUser) => registering.send(() => postRegisterUser(user));
export const saveHeaderPhoto = (uri: string, fileName: string, type: string) =>
  savingHeaderPhoto.send(() => uploadImage(uri, fileName, type));

export const registration = createReducer(initialState, (builder) => {
  builder
    .addCase(saving, (state, { data }) => {
      Object.assign(state.data, data);
      state.error = null;
    })
    .addCase(leaveRegistration, () => initialState)
    .addCase(choosingPhoto, (state, { photo }) => {
      state.photo = photo;
    })
    .addCase(registering.requested, (state) => {
      state.loading = true;
      state.error = null;
    })
    .addCase(registering.failed, (state, { error }) => {
      state.loading = false;
      state.error = errorText(error);
    });
});
