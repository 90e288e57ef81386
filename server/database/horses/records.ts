import { type Static, Type } from '@sinclair/typebox';
import type { StoredPhoto } from '../pictures';

export const AccessLevel = Type.Union([
  Type.Literal('readOnly'),
  Type.Literal('readOnlyWithAttachments'),
  Type.Literal('readWrite'),
  Type.Literal('fullAccess'),
]);
export type AccessLevel = Static<typeof AccessLevel>;

/** Somebody with whom a horse is shared. */
interface HorseShare {
  horseId: string;
  userId: string;
  accessLevel: AccessLevel;
  /** The invitation by which the person came. */
  invitationId?: string;
  /** Each person has a favourite of their own. */
  isFavourite?: boolean;
}

/** For somebody without an account; whoever first follows its link takes its place. */
export interface HorseInvitation {
  id: string;
  horseId: string;
  tokenHash: string;
  email: string | null;
  phone: string | null;
  accessLevel: AccessLevel;
}

interface HorseShareLink {
  horseId: string;
  tokenHash: string;
  accessLevel: AccessLevel;
  /** What is left of an accepted invitation works for that person alone. */
  onlyFor?: string;
  /** Removed by the owner since the link was made: it does not let them back in. */
  barred: string[];
}

interface FeedLine {
  name?: string | null;
  amount?: string | null;
}

export interface DailyFeed {
  id: string;
  horseId: string;
  authorId: string;
  templateId: string | null;
  name: string | null;
  time: string;
  hayFeeds: FeedLine[];
  hardFeeds: FeedLine[];
  supplements: FeedLine[];
  notes: string | null;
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
  /** Its diary takes no new events. */
  isReadOnly?: boolean;
}

export interface HorseRecords {
  horses: Horse[];
  horseShares: HorseShare[];
  horseInvitations: HorseInvitation[];
  horseShareLinks: HorseShareLink[];
  dailyFeeds: DailyFeed[];
}
