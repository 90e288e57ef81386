/*
 * Defines the rider's lists, each a BaseActivityScreen with its own placeholder and cards. The
 * props from the tabs pass straight through, so what differs is which card draws an activity and
 * which handlers stand behind its buttons. Upcoming does the most: it mixes two kinds of card and
 * mounts the lesson components beside its list.
 */
import { useMemo } from 'react';
import { Note } from '@/components/cards/Note';
import { type ActivityRecord, ActivityType } from '@/core/api';
import { t } from '@/core/i18n';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { riderActivities } from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { bookingOperations } from '../cards/bookingOperations';
import { AfterLesson, isPreparingOffer } from '../lesson/AfterLesson';
import { LessonStart } from '../lesson/LessonStart';
import { BaseActivityScreen } from '../lists/BaseActivityScreen';
import type { PlaceholderProps } from '../lists/Placeholder';
import type { ListScreenProps } from '../lists/tabDefinition';
import { FeedbackCard } from './FeedbackCard';
import { TrainingCard } from './TrainingCard';

const NOTHING_BOOKED: PlaceholderProps = {
  helloMessage: 'Activity.HELLO',
  message: 'Activity.BOOK_TRAINING_MESSAGE',
  action: { text: 'Activity.BOOK_TRAINING_BUTTON', onPress: () => NavigationShortcuts.trainers.home() },
};

/**
 * Keeps the booking button of NOTHING_BOOKED and replaces both texts.
 */
const NO_FEEDBACK: PlaceholderProps = {
  ...NOTHING_BOOKED,
  helloMessage: 'Activity.HELLO_THERE',
  message: 'Activity.FEEDBACK_IS_EMPTY',
};

const PushTip = () => <Note label={t('General.TIPS')} text={t('Activity.RIDER_KEEP_PUSH_ON')} />;

/**
 * The object stays the same while dispatch and reload do, which spares the memoised cards a
 * redraw. It has no accept or decline, so cards in Upcoming have no buttons for these.
 */
const useUpcomingHandlers = (reload: () => void) => {
  const dispatch = useAppDispatch();
  return useMemo(
    () => ({
      cancel: bookingOperations.cancel,
      // The second dispatch doesn't wait for whatever the first one returns.
      start: (activity: ActivityRecord) => {
        dispatch(riderActivities.startTraining(activity));
        dispatch(riderActivities.setActivityTrainer(activity));
      },
      // The store tells of a refusal; the list then shows what holds.
      remove: (activity: ActivityRecord) => {
        // Passing reload twice runs it after success and after failure alike, and a rejection ends
        // here.
        dispatch(riderActivities.deleteActivity(activity)).then(reload, reload);
      },
    }),
    [dispatch, reload],
  );
};

/**
 * Either kind of card can remove its activity through the same handler. While an offer is being
 * prepared the list is told to wait and AfterLesson is not mounted.
 */
export const Upcoming = (props: ListScreenProps) => {
  const handlers = useUpcomingHandlers(props.onLoad);
  const isWaiting = useAppSelector(isPreparingOffer);
  return (
    <>
      <BaseActivityScreen
        {...props}
        isWaiting={isWaiting}
        header={<PushTip />}
        placeholder={NOTHING_BOOKED}
        renderCard={(card) =>
          card.activity.type === ActivityType.FEEDBACK ? (
            <FeedbackCard {...card} showStatus deleteActivity={handlers.remove} />
          ) : (
            <TrainingCard {...card} handlers={handlers} />
          )
        }
      />
      <LessonStart />
      {!isWaiting && <AfterLesson />}
    </>
  );
};

export const Proposals = (props: ListScreenProps) => (
  <BaseActivityScreen
    {...props}
    header={<PushTip />}
    placeholder={NOTHING_BOOKED}
    renderCard={(card) => <TrainingCard {...card} handlers={bookingOperations} />}
  />
);

/**
 * Passes no deleteActivity, so these cards can't be removed from here.
 */
export const Feedback = (props: ListScreenProps) => (
  <BaseActivityScreen {...props} placeholder={NO_FEEDBACK} renderCard={(card) => <FeedbackCard {...card} />} />
);
