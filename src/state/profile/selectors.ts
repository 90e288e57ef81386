import { createSelector } from '@reduxjs/toolkit';
import type { UserProfile } from '@/core/api';
import { UserRole } from '@/core/settings';
import type { AppState } from '../types';
import type { ProfileState } from './profile';

const field =
  <Field extends keyof UserProfile>(name: Field) =>
  (state: AppState): UserProfile[Field] | undefined =>
    state.profile.data?.[name];

export const getFullProfile = (state: AppState) => state.profile.data;
export const getProfileLoaded = (state: AppState) => state.profile.data !== null;
export const getUserId = field('id');
export const getUserRole = field('type');
export const isRider = (state: AppState) => getUserRole(state) === UserRole.RIDER;
export const isTrainer = (state: AppState) => getUserRole(state) === UserRole.TRAINER;
export const getUserName = field('name');
export const getUserEmail = field('email');
export const getUserPhone = field('phone');
export const getUserPhoto = field('photo');
export const getUserPhotoAltSizes = field('photoAltSizes');
export const getNotificationsEnabled = field('notifications');
/** The ids. */
export const getUserInterests = createSelector([field('interests')], (interests) =>
  interests?.map((interest) => (typeof interest === 'object' ? interest.id : interest)),
);
export const getRiderLevel = field('level');
export const isNotifiedAboutSavedTopic = field('isNotifiedAboutSavedTopic');
export const hasPassedOnboarding = field('onboarded');
export const hasPassedOnboardingQuestionary = field('hasPassedOnboardingQuestionary');
export const getTrainerCurrency = field('currency');
export const getTrainerPrice45Min = field('price45Min');
export const getTrainerVatPercentage = field('vatPercentage');
export const getTrainerStripeAccountId = field('stripeAccountId');

export const getTrainerMaterials = (trainerId: string) => (state: AppState) =>
  state.profile.trainerMaterials[trainerId]?.data ?? null;
export const getTrainerMaterialsLoading = (trainerId: string) => (state: AppState) =>
  state.profile.trainerMaterials[trainerId]?.loading ?? false;
export const getTrainerMaterialsError = (trainerId: string) => (state: AppState) =>
  state.profile.trainerMaterials[trainerId]?.error ?? false;

export const getTrainerDistrict = (profile: Pick<ProfileState, 'data'>) => profile.data?.district ?? '';

/** Chat ids are made of both people's ids. */
export const getIsUnreadMessagesWithSpecificOpponent = (unreadChatIds: string[] | undefined, otherUserId: string) =>
  unreadChatIds?.some((chatId) => chatId.includes(otherUserId)) ?? false;
