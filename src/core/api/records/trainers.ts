import type { PhotoAltSizes } from './photos';
import type { Competence } from './reference';

export type LikeCount = { amount: number; likedByMe: boolean };

export type UserLikes = LikeCount & { userId: string };

/** In the currency's main unit. */
export type TitledPrice = { title: string; price: number };

/** Lists and links carry trainers with few of these fields; only `id` and `name` are always there. */
export type TrainerRecord = {
  id: string;
  type?: string;
  name: string;
  photo?: string | null;
  photoAltSizes?: PhotoAltSizes | null;
  headerPhoto?: string | null;
  languages?: number[];
  country?: string | null;
  district?: string | null;
  city?: string | null;
  competences?: Competence[];
  summary?: string | null;
  /** 0 or absent: no price. */
  price45Min?: number | null;
  prices?: TitledPrice[];
  currency?: string | null;
  vatPercentage?: number | null;
  trainingDurations?: number[];
  webSite?: string | null;
  phone?: string | null;
  companyName?: string | null;
  organizationNumber?: string | null;
  liabilityInsurance?: boolean;
  taxCertificate?: boolean;
  currentStudentsOnly?: boolean;
  trainerProfileWebUrl?: string | null;
  trainerReviewsData?: {
    trainerAverageReviewRating: number;
    trainerNumberOfUsersWhoLeftReviews: number;
  } | null;
  numberOfProfileViews?: number;
  numberOfTrainerBookings?: number;
  likes?: LikeCount;
};

export const TrainerReviewStatus = {
  UNDEFINED: '',
  NEWLY_ADDED: 'NewlyAdded',
  APPROVED: 'Approved',
  REJECTED: 'Rejected',
} as const;
export type TrainerReviewStatus = (typeof TrainerReviewStatus)[keyof typeof TrainerReviewStatus];

export type TrainerReview = {
  /** Null until the server has stored the review. */
  id: string | null;
  trainerId: string;
  trainerName: string;
  authorName: string;
  status: TrainerReviewStatus;
  firstQuestionAnswer: number | null;
  secondQuestionAnswer: number | null;
  thirdQuestionAnswer: number | null;
  fourthQuestionAnswer: number | null;
  textFeedback: string | null;
  isAnonymous: boolean;
};

export type TrainerMaterial = {
  id: string;
  fileName: string;
  fileUrl: string;
  fileSize: number;
  contentType: string;
};

/** From where a trainer's profile was opened. */
export const TrainerViewContext = {
  SEARCH: 'Search',
  FAVOURITE: 'Favourite',
  SUGGESTED_TRAINER_CAROUSEL: 'SuggestedTrainersCarousel',
  SUGGESTED_DISCIPLINE_CAROUSEL: 'SuggestedDisciplineCarousel',
  MOST_VIEWED: 'MostViewed',
  MOST_BOOKED: 'MostBooked',
  TOPIC_DETAILS: 'TopicDetails',
} as const;
export type TrainerViewContext = (typeof TrainerViewContext)[keyof typeof TrainerViewContext];
