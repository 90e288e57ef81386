import { getJson, getUnauthorizedJson, post, postJson, put, remove } from '../client';
import { path } from '../query';
import type { PendingActivities, PendingActivitiesList, ProfileChanges, UserProfile } from '../records';

let answeredChanges = 0;

/** A profile on its way while a change was answered may be from before it, and is asked for again. */
export const getProfileData = async (): Promise<UserProfile> => {
  const changesBefore = answeredChanges;
  const profile = await getJson<UserProfile>('/users/me');
  return answeredChanges === changesBefore ? profile : getProfileData();
};

export const updateUser = (changes: ProfileChanges) =>
  put<UserProfile>('/users/me', changes).finally(() => {
    answeredChanges += 1;
  });

export const updateFavorites = (trainerIds: string[]) => updateUser({ favoriteTrainers: trainerIds });

export const deleteProfile = () => remove('/users/me');

export const postAppGotActive = () => post('/users/start');

export const getPendingActivities = () => getJson<PendingActivities>('/users/me/pending-activities-v2');

export const resetPendingActivities = (list: PendingActivitiesList) =>
  post(path`/users/me/pending-activities/view/${list}`);

export const postGenerateFirebaseCustomToken = () => postJson<{ customToken: string }>('/users/firebase/tokens');

export const getCoursesProfileUrl = () =>
  getUnauthorizedJson<{ coursesProfileUrl: string }>('/digital-courses/profile/url');
