import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  deleteProfile,
  getTrainerMaterials as getMaterials,
  getProfileData,
  type ProfileChanges,
  postPasswordLogin,
  type TrainerMaterial,
  type UserProfile,
  updateUser,
} from '@/core/api';
import { LOADING_PROFILE_SUCCESS } from '@/core/settings';
import { apiRequest, defineRequest } from '@/core/store';
import { errorText } from '../errorText';
import { trackRequest } from '../trackRequest';

type Materials = { data: TrainerMaterial[] | null; loading: boolean; error: boolean };

export type ProfileState = {
  data: UserProfile | null;
  error: string | null;
  loading: boolean;
  trainerMaterials: Record<string, Materials>;
};

const initialState: ProfileState = {
  data: null,
  error: null,
  loading: false,
  trainerMaterials: {},
};

export const loadingProfile = defineRequest<UserProfile>(
  'LOADING_PROFILE',
  LOADING_PROFILE_SUCCESS,
  'LOADING_PROFILE_FAILED',
);
export const updatingProfile = defineRequest<ApiResponse<Partial<UserProfile>>>('UPDATE_PROFILE');
const checkingPassword = defineRequest('CHECK_PASSWORD');
const deletingProfile = defineRequest('DELETE_PROFILE');
const loadingMaterials = defineRequest<{ materials: TrainerMaterial[] }, { trainerId: string }>(
  'LOAD_TRAINER_MATERIALS',
);

export const loadProfile = () => loadingProfile.send(getProfileData);

/** Keeps the profile that is held when the server refuses: for reloads that nobody asked for. */
export const refreshProfile = () => apiRequest<UserProfile>([LOADING_PROFILE_SUCCESS], getProfileData);

export const updateUserData = (changes: ProfileChanges) => updatingProfile.send(() => updateUser(changes));
/** For a change made outside the profile: a refusal sets no error, which would hide every profile. */
export const updateUserDataSilently = (changes: ProfileChanges) =>
  apiRequest([updatingProfile.succeeded.type], () => updateUser(changes));
export const markOnboardingCompleted = () => updateUserData({ onboarded: true });
/** From now on the feed no longer opens the questionnaire of new riders. */
export const markOnboardingPassed = () => updateUserData({ onboarded: true, hasPassedOnboardingQuestionary: true });
export const closeTopicSaveNotification = () => updateUserData({ isNotifiedAboutSavedTopic: true });
export const checkPassword = (login: string, password: string) =>
  checkingPassword.send(() => postPasswordLogin(login, password));
export const deleteUser = () => deletingProfile.send(deleteProfile);
export const loadTrainerMaterials = (trainerId: string) =>
  loadingMaterials.send(() => getMaterials(trainerId), { trainerId });

export const profile = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingProfile, {
    loading: 'loading',
    requested: (state) => {
      state.error = null;
    },
    succeeded: (state, { result }) => {
      state.data = result;
      state.error = null;
    },
    failed: (state, { error }) => {
      state.data = null;
      state.error = errorText(error, { keepEmpty: true });
    },
  });
  trackRequest(builder, updatingProfile, {
    loading: 'loading',
    succeeded: (state, { result }) => {
      state.data = { ...state.data, ...result.data } as UserProfile;
    },
    failed: (state, { error }) => {
      state.error = errorText(error, { keepEmpty: true });
    },
  });
  builder
    .addCase(loadingMaterials.requested, (state, { trainerId }) => {
      state.trainerMaterials[trainerId] = { data: null, loading: true, error: false };
    })
    .addCase(loadingMaterials.succeeded, (state, { trainerId, result }) => {
      state.trainerMaterials[trainerId] = { data: result.materials, loading: false, error: false };
    })
    .addCase(loadingMaterials.failed, (state, { trainerId }) => {
      state.trainerMaterials[trainerId] = { data: null, loading: false, error: true };
    });
});
