import { getJson, getUnauthorizedJson, post, postJson, put, remove } from '../client';
import { path } from '../query';
import type { PendingActivities, PendingActivitiesList, ProfileChanges, UserProfile } from '../records';

export const getProfileData = () => getJson<UserProfile>('/users/me');

export const updateUser = (changes: ProfileChanges) => put<UserProfile>('/users/me', changes);

export const updateFavorites = (trainerIds: string[]) => updateUser({ favoriteTrainers: trainerIds });

export const deleteProfile = () => remove('/users/me');

export const postAppGotActive = () => post('/users/start');

export const getPendingActivities = () => getJson<PendingActivities>('/users/me/pending-activities-v2');

export const resetPendingActivities = (list: PendingActivitiesList) =>
  post(path`/users/me/pending-activities/view/${list}`);

export const postGenerateFirebaseCustomToken = () => postJson<{ customToken: string }>('/users/firebase/tokens');

export const getCoursesProfileUrl = () =>
  getUnauthorizedJson<{ coursesProfileUrl: string }>('/digital-courses/profile/url');
