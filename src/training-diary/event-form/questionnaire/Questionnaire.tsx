import { useMemo } from 'react';
import type { EventQuestionnaire } from '@/core/api';
import { RegularQuestion } from './RegularQuestion';
import { HorseRatingQuestionGroup, RiderRatingQuestionGroup } from './ratingGroups';
import { type AnswersProps, useEventQuestionnaire } from './useEventQuestionnaire';

type Props = AnswersProps & { questions: EventQuestionnaire | undefined; horsesIds: readonly string[] | undefined };

export const Questionnaire = ({ questions, answers, onAnswersChange, horsesIds }: Props) => {
  const { getAnswerToQuestion, ...handlers } = useEventQuestionnaire(answers, onAnswersChange);
  const { regularQuestions, riderRatingQuestions, horseRatingQuestions } = questions ?? {};
  // Without the typed answers, or every letter would redraw the stars.
  const ratings = useMemo(() => ({ WithRatingAnswer: answers.WithRatingAnswer }), [answers.WithRatingAnswer]);
  const group = { answers: ratings, onAnswerChange: handlers.handleAnswerChange, horsesIds };
  return (
    <>
      {regularQuestions?.map((question) => (
        <RegularQuestion {...handlers} key={question.id} question={question} answer={getAnswerToQuestion(question)} />
      ))}
      {riderRatingQuestions?.length ? <RiderRatingQuestionGroup {...group} questions={riderRatingQuestions} /> : null}
      {horseRatingQuestions?.length ? <HorseRatingQuestionGroup {...group} questions={horseRatingQuestions} /> : null}
    </>
  );
};
