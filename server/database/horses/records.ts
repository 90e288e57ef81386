import type { StoredPhoto } from '../pictures';

export type AccessLevel = 'readOnly' | 'readOnlyWithAttachments' | 'readWrite' | 'fullAccess';

/** Somebody with whom a horse is shared. */
export interface HorseShare {
  horseId: string;
  userId: string;
  accessLevel: AccessLevel;
}

export interface Horse {
  id: string;
  ownerId: string;
  name: string;
  longName: string | null;
  breedId: number | null;
  birthDate: string | null;
  height: string | null;
  weight: string | null;
  disciplineId: number | null;
  colourId: number | null;
  gender: number | null;
  isFavourite: boolean;
  temperature: string | null;
  heartRate: string | null;
  additionalInformation: string | null;
  photo: StoredPhoto | null;
}

export interface HorseRecords {
  horses: Horse[];
  horseShares: HorseShare[];
}
