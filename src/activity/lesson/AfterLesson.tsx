import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { RatingSessionComponent } from '@/live-lesson/RatingSessionComponent';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { closeQuickBookPopup, closeRatingSessionPopup } from '@/state/live-lesson';
import type { AppState } from '@/state/types';
import { QuickBookDialog } from './QuickBookDialog';

export const isPreparingOffer = ({ training }: AppState) =>
  training.nextWeekInfoLoading || training.nextWeekActivityExistsLoading;

const getStep = ({ training }: AppState) => {
  if (training.showRatingSessionPopup) return 'rating';
  return training.showQuickBookPopup && !training.nextWeekActivityExists ? 'offer' : null;
};

/** First the rating, then the offer to book the same time a week later. */
export const AfterLesson = () => {
  const dispatch = useAppDispatch();
  const step = useAppSelector(getStep);
  const lesson = useAppSelector(({ riderActivity }) => riderActivity.lastActivity);
  const withCamera = useAppSelector(({ training }) => training.withCamera);
  const isInFront = useIsFocused();

  // A failed load of the list forgets the lesson, and nothing is left to ask about.
  useEffect(() => {
    if (lesson) return;
    if (step === 'rating') dispatch(closeRatingSessionPopup());
    if (step === 'offer') dispatch(closeQuickBookPopup());
  }, [dispatch, lesson, step]);

  if (!step || !lesson || !isInFront) return null;
  if (step === 'offer') return <QuickBookDialog lesson={lesson} />;
  return (
    <RatingSessionComponent
      activity={lesson}
      isVideoRatingVisible={withCamera}
      onCloseRating={() => dispatch(closeRatingSessionPopup())}
    />
  );
};
