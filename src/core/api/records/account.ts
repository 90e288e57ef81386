import type { UserRole } from '@/core/settings/constants';
import type { TrainerRecord } from './trainers';

type RiderLevel = 'beginner' | 'intermediate' | 'advanced' | 'professional';

/** The signed-in user. A trainer's own public profile stands in it too. */
export type UserProfile = Omit<TrainerRecord, 'type' | 'likes' | 'numberOfProfileViews' | 'numberOfTrainerBookings'> & {
  type: UserRole;
  email: string;
  dateOfBirth?: string | null;
  age?: number | null;
  address?: string | null;
  zipCode?: string | null;
  notifications?: boolean;
  /** Records of the catalogue, or their ids alone. */
  interests?: (number | { id: number })[] | null;
  level?: RiderLevel | null;
  onboarded?: boolean;
  hasPassedOnboardingQuestionary?: boolean;
  onboardedCrm?: boolean;
  isNotifiedAboutSavedTopic?: boolean;
  favoriteTrainers?: (TrainerRecord | null)[] | null;
  stripeAccountId?: string | null;
};

/** What an update may carry. Some fields travel in another form than the stored profile has them. */
export type ProfileChanges = Partial<
  Omit<
    UserProfile,
    'id' | 'type' | 'interests' | 'favoriteTrainers' | 'competences' | 'price45Min' | 'vatPercentage' | 'age'
  >
> & {
  password?: string;
  interests?: number[];
  favoriteTrainers?: string[];
  competences?: string[];
  price45Min?: string | number;
  vatPercentage?: string | number;
  age?: string | number | null;
};

export type SignInMethod = 'Apple' | 'Google' | 'Facebook';

type RiderRegistration = {
  type: UserRole;
  name: string;
  email: string;
  password: string;
  country: string;
  deviceCountry: string | null;
  newsLetter: boolean;
  invitationToken: string | null;
  signInMethod?: SignInMethod;
  facebookUserId?: string;
};

type TrainerRegistration = {
  phone: string;
  city: string;
  zipCode: string;
  address: string;
  languages: number[];
  competences: string[];
  companyName?: string;
  organizationNumber?: string;
  taxCertificate: boolean;
  liabilityInsurance: boolean;
  photo: string;
  price45Min: string;
  currency: string;
  vatPercentage: string;
  prices: never[];
  /** Minutes from UTC, positive in the east. */
  offset: number;
  trainerTimeZone: string;
};

export type NewUser = RiderRegistration | (RiderRegistration & TrainerRegistration);

/** Apple tells name and e-mail at the first sign-in only; the server keeps them. */
export type AppleSsoUser = { email: string; fullName: string };

/** What is new in the lists of the activity tab. */
export type PendingActivities = { upcomings: boolean; requests: boolean; feedbacks: boolean };

export type PendingActivitiesList = 'upcoming' | 'requests' | 'feedbacks';
