export type FeaturedTrainer = { id: string; name: string; photo?: string };

export type TopicVideo = {
  id: string;
  /** The first video of the series; empty for that video itself. */
  parentId?: string | null;
  heading: string;
  shortDesc: string;
  longDesc?: string | null;
  thumbnailUrl: string;
  videoUrl: string;
  otherVideosInSeries: number;
  interests: { displayName: string; colorCode: string | null }[];
  likes: number;
  isLikedByMe: boolean;
  isSavedByMe: boolean;
  /** Sent with the details only. */
  featuredTrainers?: FeaturedTrainer[];
};

/** Entries with neither member take no room in the list. */
export type TopicListItem = { video?: TopicVideo; startUsingTrainingDiary?: boolean };

export type TopicsPage = { topics: TopicListItem[]; hasMore: boolean };

export type TopicInterest = { id: number; displayName: string; colorCode: string | null; isSelected: boolean };

/** An interest that riders choose; trainers are found by it as a discipline. */
export type DisciplineInfo = {
  id: number;
  displayName: string;
  coverPicture?: string;
  shortDescription?: string | null;
  longDescription?: string | null;
  /** Offered to riders for choosing. */
  showInRegistration?: boolean;
};

export type DisciplineDetails = {
  discipline: DisciplineInfo;
  featuredTrainers: FeaturedTrainer[];
  featuredVideos: TopicVideo[];
};
