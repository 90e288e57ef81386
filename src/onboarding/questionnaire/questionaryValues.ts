import type { Form } from '@/components/inputs/form';
import type { OverallRating } from '@/core/api';
import { mixed, object, string } from '@/core/forms';
import { HorseBelonging } from './HorseBelonging';

export type QuestionaryValues = {
  horseBelonging: HorseBelonging | null;
  horseBelongingOtherTypeComment: string | null;
  horseBelongingDontRideHorsesTypeComment: string | null;
  name: string;
  disciplineId?: number;
  lastActivityDate: Date | null;
  lastActivityRating: OverallRating | null;
};

export type QuestionaryField = keyof QuestionaryValues;

export type QuestionaryForm = Form<QuestionaryValues>;

export const initialValues: QuestionaryValues = {
  horseBelonging: null,
  horseBelongingOtherTypeComment: null,
  horseBelongingDontRideHorsesTypeComment: null,
  name: '',
  lastActivityDate: null,
  lastActivityRating: null,
};

const commentOn = (answer: HorseBelonging) =>
  string()
    .trim()
    .nullable()
    .when('horseBelonging', ([chosen], comment) =>
      chosen === answer ? comment.required('General.REQUIRED_FIELD') : comment,
    );

export const schema = object({
  horseBelonging: string().required('TrainingDiary.ENTER_ANSWER_TO_CONTINUE'),
  horseBelongingOtherTypeComment: commentOn(HorseBelonging.OTHER),
  horseBelongingDontRideHorsesTypeComment: commentOn(HorseBelonging.I_DO_NOT_RIDE_HORSES),
  name: string().trim().required('TrainingDiary.HORSE_NAME_IS_REQUIRED'),
  disciplineId: mixed().required('General.REQUIRED_FIELD'),
  lastActivityDate: mixed().required('General.REQUIRED_FIELD'),
});

/** The comment on another answer goes. */
export const chooseHorseBelonging = (form: QuestionaryForm, horseBelonging: HorseBelonging) =>
  form.change((values) => ({
    ...values,
    horseBelonging,
    ...(horseBelonging !== HorseBelonging.OTHER && { horseBelongingOtherTypeComment: null }),
    ...(horseBelonging !== HorseBelonging.I_DO_NOT_RIDE_HORSES && { horseBelongingDontRideHorsesTypeComment: null }),
  }));
