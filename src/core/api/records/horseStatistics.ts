export type StatsGroup = { id: number; name: string; count: number; hasDetailed?: boolean };

export type DiaryEventsCountStats = { matchingEventsCount: number; allEventsCount: number; groups: StatsGroup[] };

export type LogicalQuestionStat = {
  id: number;
  questionWording: string;
  answers: { answerWording: string; numberOfAnswersGiven: number }[];
};

export type DatedAnswer = { answeredValue: number; eventDate: string };

export type RatingTotals = {
  awfulRatingsTotal: number;
  badRatingsTotal: number;
  satisfactoryRatingsTotal: number;
  goodRatingsTotal: number;
  excellentRatingsTotal: number;
};

/** The events of one training type or on one surface. */
export type DetailedHorseStats = {
  groups?: StatsGroup[] | null;
  logicalQuestionStats?: LogicalQuestionStat[] | null;
  numericQuestionStats?: DatedAnswer[] | null;
  ratingQuestionStats?: DatedAnswer[] | null;
  riderRatingQuestionStats?: RatingTotals | null;
  horseRatingQuestionStats?: RatingTotals | null;
  overallRatingQuestionStats?: DatedAnswer[] | null;
};
