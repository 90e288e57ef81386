import { type Static, Type } from '@sinclair/typebox';
import type { StoredPhoto } from '../pictures';

export const Role = Type.Union([Type.Literal('Rider'), Type.Literal('Trainer')]);
export type Role = Static<typeof Role>;
export type Language = 'en' | 'sv';

interface TitledPrice {
  title: string;
  price: number;
}

export interface TrainerProfile {
  languages: number[];
  competences: number[];
  summary: string;
  price45Min: number;
  prices: TitledPrice[];
  currency: string;
  vatPercentage: number;
  trainingDurations: number[];
  webSite: string;
  companyName: string;
  organizationNumber: string;
  liabilityInsurance: boolean;
  taxCertificate: boolean;
  currentStudentsOnly: boolean;
  onboardedCrm: boolean;
}

interface RiderProfile {
  interests: number[];
  level: string | null;
  favoriteTrainers: string[];
}

export interface Account {
  id: string;
  type: Role;
  name: string;
  email: string;
  /** None for people who only fill the lists: nobody can sign in as them. */
  passwordHash: string | null;
  /** A mailed password works beside the old one until it is used, so that nobody is locked out by a stranger's request. */
  mailedPasswordHash: string | null;
  facebookUserId: string | null;
  language: Language;
  phone: string;
  photo: StoredPhoto | null;
  headerPhoto: string | null;
  dateOfBirth: string | null;
  address: string;
  zipCode: string;
  city: string;
  country: string | null;
  district: string | null;
  notifications: boolean;
  onboarded: boolean;
  hasPassedOnboardingQuestionary: boolean;
  skipKorvaneAnalyticsSlide: boolean;
  isNotifiedAboutSavedTopic: boolean;
  pendingActivities: { upcomings: boolean; requests: boolean; feedbacks: boolean };
  likedUsers: string[];
  /** Likes of people who have no account here. */
  otherLikes: number;
  rider: RiderProfile;
  trainer: TrainerProfile;
}

/** One signed-in phone. */
export interface Session {
  id: string;
  accountId: string;
  refreshTokenHash: string;
  /** Of the refresh token before the newest: it stays valid until the newest is used. */
  formerRefreshTokenHash?: string;
  renewedAt: string;
}

export interface PeopleRecords {
  accounts: Account[];
  sessions: Session[];
  /** Account by the hash of the partner's token. */
  partnerTokens: Record<string, string>;
  /** Account by the invitation token that a trainer's mail carries. */
  invitations: Record<string, { email: string; phone: string }>;
  /** Apple tells name and e-mail once only; kept by Apple's user id. */
  applePeople: Record<string, { email: string; fullName: string }>;
}
