import type { OverallRating } from '@/core/api';
import type { TextKey } from '@/core/i18n';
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

export const initialValues: QuestionaryValues = {
  horseBelonging: null,
  horseBelongingOtherTypeComment: null,
  horseBelongingDontRideHorsesTypeComment: null,
  name: '',
  lastActivityDate: null,
  lastActivityRating: null,
};

type Requirement = { message: TextKey; onlyFor?: HorseBelonging };

const requirements: Partial<Record<QuestionaryField, Requirement>> = {
  horseBelonging: { message: 'TrainingDiary.ENTER_ANSWER_TO_CONTINUE' },
  horseBelongingOtherTypeComment: { message: 'General.REQUIRED_FIELD', onlyFor: HorseBelonging.OTHER },
  horseBelongingDontRideHorsesTypeComment: {
    message: 'General.REQUIRED_FIELD',
    onlyFor: HorseBelonging.I_DO_NOT_RIDE_HORSES,
  },
  name: { message: 'TrainingDiary.HORSE_NAME_IS_REQUIRED' },
  disciplineId: { message: 'General.REQUIRED_FIELD' },
  lastActivityDate: { message: 'General.REQUIRED_FIELD' },
};

/** What is wrong with a field; nothing when it may stay as it is. */
export const findError = (values: QuestionaryValues, field: QuestionaryField): TextKey | undefined => {
  const requirement = requirements[field];
  const isMissing = String(values[field] ?? '').trim() === '';
  const isWanted = requirement && (!requirement.onlyFor || requirement.onlyFor === values.horseBelonging);
  return isMissing && isWanted ? requirement.message : undefined;
};

/** Nothing is wrong with a field that the rider hasn't come to yet. */
export const findShownError = (
  values: QuestionaryValues,
  touched: readonly QuestionaryField[],
  field: QuestionaryField,
): TextKey | undefined => (touched.includes(field) ? findError(values, field) : undefined);
