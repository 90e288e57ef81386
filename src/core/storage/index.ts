import type { GpsRidePoint } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { keyValueStore } from '@/platform/key-value';
import { secureStore } from '@/platform/secure-store';
import { createKeptList } from './keptList';

const REFRESH_TOKEN = '@TVK:RefreshToken';
const SIGN_IN = '@TVK:SignIn';
const PREVIOUS_EMAIL_RIDER = '@TVK:PrevEmailRider';
const PREVIOUS_EMAIL_TRAINER = '@TVK:PrevEmailTrainer';
const LAST_RATING_REQUEST = '@TVK:LastTimeInAppRatingRequested';
const EVENT_TYPES_TOOLTIP = '@TVK:HorseEventTypesDifferenceTooltipShownFirstTime';
const UPLOADS_OWNER = '@TVK:UploadsOwner';
const notNowKey = (key: string) => `@TVK:NotNow:${key}`;

type Nothing = null | undefined;

/** With the points that the ride's hub hasn't got. */
export type UnfinishedRide = { eventId: string; riderId: string | undefined; points: GpsRidePoint[] };

/** The files that `userId` is attaching to an activity. */
type FileUpload = { userId: string | undefined; eventId: string };

/** The video that `userId` is sending to a trainer. */
type FeedbackVideo = { userId: string | undefined; trainerName: string };

const writeUnawaited = (key: string, text: string) => {
  keyValueStore.set(key, text).catch(logUnhandled('AppStorage'));
};

const takeOverPlainRefreshToken = async () => {
  const token = await keyValueStore.get(REFRESH_TOKEN);
  if (!token) return null;
  await secureStore.set(REFRESH_TOKEN, token);
  await keyValueStore.remove(REFRESH_TOKEN);
  return token;
};

/** The small values that the app keeps on the phone between its runs. */
export const AppStorage = {
  /** An earlier installation may have left the token in the plain store. */
  getRefreshToken: async (): Promise<string | null> =>
    (await secureStore.get(REFRESH_TOKEN)) || takeOverPlainRefreshToken(),
  async setRefreshToken(token: string | Nothing): Promise<void> {
    await Promise.all([
      token ? secureStore.set(REFRESH_TOKEN, token) : secureStore.remove(REFRESH_TOKEN),
      keyValueStore.remove(REFRESH_TOKEN),
    ]);
  },

  /** Whose token it is: each sign-in has a number of its own. */
  getSignIn: async () => Number(await keyValueStore.get(SIGN_IN)),
  setSignIn: (signIn: number) => keyValueStore.set(SIGN_IN, String(signIn)),

  getPreviousEmailRider: () => keyValueStore.get(PREVIOUS_EMAIL_RIDER),
  setPreviousEmailRider: (email: string) => keyValueStore.set(PREVIOUS_EMAIL_RIDER, email),
  getPreviousEmailTrainer: () => keyValueStore.get(PREVIOUS_EMAIL_TRAINER),
  setPreviousEmailTrainer: (email: string) => keyValueStore.set(PREVIOUS_EMAIL_TRAINER, email),

  get lastTimeInAppRatingRequested(): Promise<string | null> {
    return keyValueStore.get(LAST_RATING_REQUEST);
  },
  set lastTimeInAppRatingRequested(moment: string) {
    writeUnawaited(LAST_RATING_REQUEST, moment);
  },

  get horseEventTypesDifferenceTooltipShownFirstTime(): Promise<string | null> {
    return keyValueStore.get(EVENT_TYPES_TOOLTIP);
  },
  set horseEventTypesDifferenceTooltipShownFirstTime(shown: string) {
    writeUnawaited(EVENT_TYPES_TOOLTIP, shown);
  },

  async getNotNowDate(key: string): Promise<Date | null> {
    const milliseconds = await keyValueStore.get(notNowKey(key));
    return milliseconds ? new Date(Number(milliseconds)) : null;
  },
  setNotNowDate: (key: string, date: Date) => keyValueStore.set(notNowKey(key), String(date.getTime())),

  /** Whose videos wait for their upload. */
  getUploadsOwner: () => keyValueStore.get(UPLOADS_OWNER),
  setUploadsOwner: (userId: string) => keyValueStore.set(UPLOADS_OWNER, userId),

  unfinishedRides: createKeptList<UnfinishedRide>('@TVK:UnfinishedRides'),
  fileUploads: createKeptList<FileUpload>('@TVK:FileUploads'),
  feedbackVideos: createKeptList<FeedbackVideo>('@TVK:FeedbackVideos'),
};
