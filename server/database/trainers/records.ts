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

/** What the rankings of trainers count. */
export interface TrainerOccasion {
  trainerId: string;
  at: string;
}

export interface TrainerRecords {
  reviews: TrainerReview[];
  materials: TrainerMaterial[];
  profileViews: TrainerOccasion[];
}
