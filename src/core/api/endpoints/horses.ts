import { get, getJson, getUnauthorizedJson, patch, post, postJson, put, remove } from '../client';
import { path, repeated } from '../query';
import type {
  DailyFeed,
  DailyFeedBody,
  DisciplineTrainingTypeMap,
  Horse,
  HorseAccessLevel,
  HorseBelongingInfo,
  HorseBody,
  HorseCreationParameters,
  HorseInvitation,
  HorseParticipant,
  HorseParticipantBody,
} from '../records';
import { withSecondTry } from '../withSecondTry';

export const getMyHorses = () => getJson<Horse[]>('/trainingDiary/horses/my');

export const getUserOwnedHorses = (ownerId: string) => getJson<Horse[]>(path`/trainingDiary/horses/owned/${ownerId}`);

/** Answers the new horse's id. */
export const addHorse = (horse: HorseBody) => post<string>('/trainingDiary/horses', horse);

export const addHorseBelongingInfo = (info: HorseBelongingInfo) =>
  post('/trainingDiary/horses/belonging-informations', info);

export const updateHorse = (horseId: string, horse: HorseBody) =>
  put(path`/trainingDiary/horses?horseId=${horseId}`, horse);

// Who comes back to the app, or into it by a link, may lose the next write. These aren't repeated by the store.

export const deleteHorse = (horseId: string) =>
  withSecondTry(() => remove(path`/trainingDiary/horses?horseId=${horseId}`));

export const deleteHorses = (horseIds: string[]) =>
  withSecondTry(() => remove(`/trainingDiary/horses/delete-multiple?${repeated('h', horseIds)}`));

export const getHorseCreationParameters = () =>
  get<HorseCreationParameters>('/trainingDiary/horses/creation-parameters');

export const getDisciplinesToTrainingTypesAssociation = () =>
  getUnauthorizedJson<DisciplineTrainingTypeMap>('/trainingDiary/horses/disciplines-to-training-types');

export const getHorseParticipants = (horseId: string) =>
  getJson<{ participants: HorseParticipant[] }>(path`/trainingDiary/horses/${horseId}/share`);

export const putHorseParticipants = (horseId: string, participants: HorseParticipantBody[]) =>
  withSecondTry(() => put(path`/trainingDiary/horses/${horseId}/share`, { participants }));

export const postCreateHorseShareLink = (horseId: string, accessLevel: HorseAccessLevel) =>
  withSecondTry(() =>
    postJson<{ shareLink: string }>(path`/trainingDiary/horses/${horseId}/share/link`, { accessLevel }),
  );

export const postJoinHorseViaShareLink = (token: string) =>
  withSecondTry(() =>
    postJson<{ horseId: string }>('/trainingDiary/horses/share/link/join', undefined, undefined, { token }),
  );

export const postHorseInviteNotRegisteredUser = (horseId: string, invitation: HorseInvitation) =>
  withSecondTry(() => postJson<HorseParticipant>(path`/trainingDiary/horses/${horseId}/share/invite`, invitation));

/** Without a horse: the standard meals. */
export const getHorseDailyFeeds = (horseId = '') =>
  get<{ horseDailyFeeds: DailyFeed[] }>(path`/trainingDiary/dailyFeeds/v2/${horseId}`);

export const postCreateHorseDailyFeed = (feed: DailyFeedBody) =>
  withSecondTry(() => post('/trainingDiary/dailyFeeds/v2', feed));

export const patchEditHorseDailyFeed = (feedId: string, feed: DailyFeedBody) =>
  withSecondTry(() => patch(path`/trainingDiary/dailyFeeds/v2/${feedId}`, feed));

export const removeHorseDailyFeed = (feedId: string) =>
  withSecondTry(() => remove(path`/trainingDiary/dailyFeeds/${feedId}`));
