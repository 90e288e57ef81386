import { useCallback, useRef, useState } from 'react';
import { ErrorDialog } from '@/components/dialogs/ErrorDialog';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import {
  createTrainerReview,
  failureStatus,
  type TrainerReview,
  TrainerReviewStatus,
  updateTrainerReview,
} from '@/core/api';
import { WriteKeys } from '@/core/api/idempotency';
import { TokenStore } from '@/core/api/tokens';
import { createSerialExecutor } from '@/core/events';
import { t } from '@/core/i18n';
import { createLogger, errorMessage } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import type { ReviewAnswers } from '../routeParams';
import { CreatedReviewPopup } from './CreatedReviewPopup';

type Screen = ScreenProps<'AddTrainerReview'>;
type Values = ReviewAnswers & Pick<TrainerReview, 'isAnonymous'>;

const logger = createLogger('AddReview');

const UNANSWERED: Values = {
  firstQuestionAnswer: null,
  secondQuestionAnswer: null,
  thirdQuestionAnswer: null,
  fourthQuestionAnswer: null,
  textFeedback: null,
  isAnonymous: false,
};

const createReviewModel = ({ params }: Screen['route'], values: Values & Pick<TrainerReview, 'id'>): TrainerReview => ({
  trainerId: params.trainerId,
  trainerName: params.trainerName,
  authorName: params.authorName,
  status: TrainerReviewStatus.NEWLY_ADDED,
  ...values,
});

/** Saves wait for each other: only the answer to the first tells that the next one is a change. */
const createReviewSaver = () => {
  const inOrder = createSerialExecutor();
  const isSamePerson = TokenStore.rememberSignIn();
  const keys = new WriteKeys();
  let id: string | null = null;
  let unanswered: TrainerReview | undefined;

  /** The server may hold the one that got no answer. It knows it again when it comes unchanged, and is changed then. */
  const create = async (review: TrainerReview) => {
    const first = unanswered ?? review;
    try {
      id = (await keys.during(() => createTrainerReview(first))).data.reviewId;
    } catch (error) {
      unanswered = (failureStatus(error) ?? 500) < 500 ? undefined : first;
      throw error;
    }
    if (first !== review) await updateTrainerReview({ ...review, id });
  };

  const save = async (route: Screen['route'], values: Values) => {
    if (!isSamePerson()) return false;
    const reviewModel = createReviewModel(route, { ...values, id });
    try {
      if (id) await updateTrainerReview(reviewModel);
      else await create(reviewModel);
      return true;
    } catch (error) {
      const message = errorMessage(error);
      logger.error(id ? "Couldn't update the review." : "Couldn't save the review.", { reviewModel, message });
      return false;
    }
  };
  return { isSamePerson, save: (route: Screen['route'], values: Values) => inOrder(() => save(route, values)) };
};

export const useTrainerReview = ({ route, navigation }: Screen) => {
  const [{ save, isSamePerson }] = useState(createReviewSaver);
  const [values, setValues] = useState(UNANSWERED);
  const [isSavingStars, setSavingStars] = useState(false);
  const [isSending, setSending] = useState(false);
  const [isUnfolded, setUnfolded] = useState(false);
  const [lacksFirstAnswer, setLacksFirstAnswer] = useState(false);
  const { isAnotherTryWanted, isFormOpen } = useAnotherTry();
  const wasSendPressed = useRef(false);

  const setValue = useCallback(
    <Field extends keyof Values>(field: Field, value: Values[Field]) =>
      setValues((before) => ({ ...before, [field]: value })),
    [],
  );

  /** A failure here loses nothing: sending saves all again. */
  const answerFirst = async (stars: number) => {
    setValue('firstQuestionAnswer', stars);
    setLacksFirstAnswer(false);
    setSavingStars(true);
    await save(route, { ...values, firstQuestionAnswer: stars });
    setUnfolded(true);
    setSavingStars(false);
  };

  const send = async () => {
    if (wasSendPressed.current) return;
    if (values.firstQuestionAnswer === null) return setLacksFirstAnswer(true);
    wasSendPressed.current = true;
    setSending(true);
    let isSaved = await save(route, values);
    while (!isSaved && (await isAnotherTryWanted())) isSaved = await save(route, values);
    if (!isSamePerson()) return;
    if (isSaved && navigation.isFocused()) navigation.goBack();
    else {
      wasSendPressed.current = false;
      setSending(false);
    }
    if (isSaved) await promiseDialog(CreatedReviewPopup);
    else if (isFormOpen()) await promiseDialog(ErrorDialog, { message: t('General.SERVER_ERROR') });
  };

  return { values, setValue, answerFirst, send, isSavingStars, isSending, isUnfolded, lacksFirstAnswer };
};
