import {
  type CompletedQuestionnaire,
  type EventQuestion,
  type EventQuestionnaire,
  type QuestionAnswer,
  QuestionnaireGroup,
  QuestionType,
} from '@/core/api';
import { toFixed10 } from '@/core/format';

export type AnswerFields = Omit<QuestionAnswer, 'questionId'>;

export const answerTo = (answers: CompletedQuestionnaire, { id, type }: EventQuestion) =>
  answers[type]?.find(({ questionId }) => questionId === id);

/** The changed answer moves to the end of its list. */
export const withAnswer = (
  answers: CompletedQuestionnaire,
  { id, type }: EventQuestion,
  fields: AnswerFields,
): CompletedQuestionnaire => ({
  ...answers,
  [type]: [...(answers[type] ?? []).filter(({ questionId }) => questionId !== id), { questionId: id, ...fields }],
});

export const withOption = (answer: QuestionAnswer | undefined, optionId: number, answeredValue: boolean) => ({
  answersToOptions: [
    ...(answer?.answersToOptions ?? []).filter((option) => option.optionId !== optionId),
    { optionId, answeredValue },
  ],
});

export const checkWhetherOptionIsChosen = (answer: QuestionAnswer | undefined, optionId: number) =>
  answer?.answersToOptions?.find((option) => option.optionId === optionId)?.answeredValue ?? false;

export const ratingOf = (answer: QuestionAnswer | undefined) => Number(answer?.answeredValue ?? 0);

/** Open questions count as 0. */
export const averageRating = (
  questions: readonly EventQuestion[],
  { WithRatingAnswer = [] }: CompletedQuestionnaire,
) => {
  const ofGroup = WithRatingAnswer.filter(({ questionId }) => questions.some(({ id }) => id === questionId));
  return toFixed10(ofGroup.reduce((sum, answer) => sum + ratingOf(answer), 0) / questions.length);
};

export const hasRating = (answers: CompletedQuestionnaire) =>
  [QuestionType.WITH_RATING_ANSWER, QuestionType.WITH_OVERALL_RATING_ANSWER].some((type) =>
    answers[type]?.some(({ answeredValue }) => answeredValue),
  );

/** Leaves out what was answered under another training type. Every key stays, if need be with an empty list. */
export const removeUnrelatedAnswers = (
  answers: CompletedQuestionnaire,
  questionnaire: EventQuestionnaire | undefined,
): CompletedQuestionnaire => {
  const questions = Object.values(QuestionnaireGroup).flatMap((group) => questionnaire?.[group] ?? []);
  const isAsked = ({ questionId }: QuestionAnswer) => questions.some(({ id }) => id === questionId);
  return Object.fromEntries(Object.entries(answers).map(([type, list]) => [type, list.filter(isAsked)]));
};
