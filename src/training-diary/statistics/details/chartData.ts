import type { DatedAnswer, DetailedHorseStats, RatingTotals } from '@/core/api';
import { dateToYyyyMmDd } from '@/core/format';

export const StarRating = { AWFUL: 1, BAD: 2, SATISFACTORY: 3, GOOD: 4, EXCELLENT: 5 } as const;

export type ChartSeries = {
  maxValue?: number;
  minDate: string;
  maxDate: string;
  points: { answeredValue: number; date: Date }[];
};

export const lowest = (values: number[]) => values.reduce((one, other) => Math.min(one, other));
const highest = (values: number[]) => values.reduce((one, other) => Math.max(one, other));

const toSeries = (answers: DatedAnswer[] | null | undefined): ChartSeries => {
  if (!answers?.length) return { minDate: '', maxDate: '', points: [] };
  const points = answers.map(({ answeredValue, eventDate }) => ({ answeredValue, date: new Date(eventDate) }));
  const times = points.map(({ date }) => date.getTime());
  return {
    maxValue: highest(answers.map(({ answeredValue }) => answeredValue)),
    minDate: dateToYyyyMmDd(new Date(lowest(times))),
    maxDate: dateToYyyyMmDd(new Date(highest(times))),
    points,
  };
};

/** From one star to five. */
const toTotals = (totals: RatingTotals | null | undefined) =>
  totals
    ? [
        totals.awfulRatingsTotal,
        totals.badRatingsTotal,
        totals.satisfactoryRatingsTotal,
        totals.goodRatingsTotal,
        totals.excellentRatingsTotal,
      ]
    : [];

export const hasRatings = (totals: number[]) => totals.some((total) => total > 0);

export const prepareCharts = (stats: DetailedHorseStats) => ({
  groups: stats.groups ?? [],
  logicalQuestionStats: stats.logicalQuestionStats ?? [],
  numericQuestionsChartData: toSeries(stats.numericQuestionStats),
  ratingQuestionsChartData: toSeries(stats.ratingQuestionStats),
  riderRatingTotals: toTotals(stats.riderRatingQuestionStats),
  horseRatingTotals: toTotals(stats.horseRatingQuestionStats),
  overallRatingQuestionsChartData: toSeries(stats.overallRatingQuestionStats),
});

export type Charts = ReturnType<typeof prepareCharts>;

/** A single answer is data, although no area chart can be drawn of it. */
export const hasData = (charts: Charts) =>
  [
    charts.groups,
    charts.logicalQuestionStats,
    charts.numericQuestionsChartData.points,
    charts.ratingQuestionsChartData.points,
    charts.overallRatingQuestionsChartData.points,
  ].some((list) => list.length > 0) || [charts.riderRatingTotals, charts.horseRatingTotals].some(hasRatings);
