import { useLayoutEffect, useMemo, useRef } from 'react';
import type { CompletedQuestionnaire, EventQuestion } from '@/core/api';
import { type AnswerFields, answerTo, withAnswer, withOption } from './answers';

export type AnswersProps = {
  answers: CompletedQuestionnaire;
  onAnswersChange(answers: CompletedQuestionnaire): void;
};

export type AnswerHandlers = {
  handleAnswerChange(question: EventQuestion, fields: AnswerFields): void;
  handleMultipleAnswersChange(question: EventQuestion, optionId: number, answeredValue: boolean): void;
};

/** The two handlers stay the same objects, so that an answer redraws its own question alone. */
export const useEventQuestionnaire = (
  answers: AnswersProps['answers'],
  onAnswersChange: AnswersProps['onAnswersChange'],
) => {
  const newest = useRef({ answers, onAnswersChange });
  useLayoutEffect(() => {
    newest.current = { answers, onAnswersChange };
  });

  const handlers = useMemo((): AnswerHandlers => {
    const handleAnswerChange = (question: EventQuestion, fields: AnswerFields) =>
      newest.current.onAnswersChange(withAnswer(newest.current.answers, question, fields));
    return {
      handleAnswerChange,
      handleMultipleAnswersChange: (question, optionId, answeredValue) =>
        handleAnswerChange(question, withOption(answerTo(newest.current.answers, question), optionId, answeredValue)),
    };
  }, []);

  return { ...handlers, getAnswerToQuestion: (question: EventQuestion) => answerTo(answers, question) };
};
