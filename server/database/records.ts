import { type Static, Type } from '@sinclair/typebox';
import type { DocumentData } from '../hosted/protocol';

export const Role = Type.Union([Type.Literal('Rider'), Type.Literal('Trainer')]);
export type Role = Static<typeof Role>;
export type Language = 'en' | 'sv';

export interface StoredPhoto {
  path: string;
  blurhash: string;
}

export interface TitledPrice {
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
  stripeAccountId?: string;
}

export interface RiderProfile {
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
  renewedAt: string;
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

export interface HorseEvent {
  id: string;
  horseId: string;
  eventType: 'logged' | 'planned';
  start: string;
  timeUnspecified: boolean;
  duration: number;
  trainingType: number;
  comment: string;
  privateNotes: string;
  surfaces: number[];
  packingList: unknown;
  recurrence: unknown;
  reminderSettings: unknown;
  completedQuestionnaire: Record<string, QuestionAnswer[]>;
}

export interface QuestionAnswer {
  questionId: number;
  answeredValue?: unknown;
  answersToOptions?: { optionId: number; answeredValue: boolean }[];
}

export interface Analysis {
  id: string;
  ownerId: string;
  name: string;
  date: string;
  trackingMode: 'rider' | 'horse';
  pace: 'walk' | 'trot' | 'canter' | 'mixed';
  videoSource: 'live' | 'upload';
  horse: { id: string; name: string } | null;
  sharedWithUser: null;
  video: null;
  socialVideo: null;
  metrics: Record<string, unknown>;
  performance: null;
  averagePerformance: Record<string, number>;
  deviations: unknown[];
}

export interface TrainerReview {
  id: string;
  trainerId: string;
  authorId: string | null;
  authorName: string;
  status: 'NewlyAdded' | 'Approved' | 'Rejected';
  firstQuestionAnswer: number;
  secondQuestionAnswer: number | null;
  thirdQuestionAnswer: number | null;
  fourthQuestionAnswer: number | null;
  textFeedback: string | null;
  isAnonymous: boolean;
}

export interface TrainerMaterial {
  id: string;
  trainerId: string;
  fileName: string;
  filePath: string;
  fileSize: number;
  contentType: string;
  uploaded: boolean;
}

export interface Mail {
  to: string;
  subject: string;
  text: string;
  sentAt: string;
}

export interface PushDevice {
  id: string;
  optedIn: boolean;
  tags: Record<string, string>;
}

/** All that is saved. Lists that never change live in `server/reference`. */
export interface Records {
  accounts: Account[];
  sessions: Session[];
  /** Key that signs the tokens of the hosted services. */
  signingKey: string;
  /** Account by the hash of the partner's token. */
  partnerTokens: Record<string, string>;
  /** Account by the invitation token that a trainer's mail carries. */
  invitations: Record<string, { email: string; phone: string }>;
  /** Apple tells name and e-mail once only; kept by Apple's user id. */
  applePeople: Record<string, { email: string; fullName: string }>;
  horses: Horse[];
  horseEvents: HorseEvent[];
  horseBelongings: Record<string, unknown>;
  featuresOfInterest: Record<string, unknown>;
  analyses: Analysis[];
  /** When each account obtained an achievement, by account and achievement. */
  achievements: Record<string, Record<string, string>>;
  reviews: TrainerReview[];
  materials: TrainerMaterial[];
  /** The hosted document database: documents by id, by the path of their collection. */
  documents: Record<string, Record<string, DocumentData>>;
  devices: PushDevice[];
  mails: Mail[];
}
