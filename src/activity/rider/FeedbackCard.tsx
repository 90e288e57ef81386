/*
 * Draws one activity as a card for the rider: date, trainer and status on top, then horse and
 * chat, then whichever of written feedback, videos, messages and remove button apply. The
 * activity's type and status decide nearly all of this at render time, and the card keeps no state
 * of its own. Removal needs both sides: riderOperations must offer it and the list must pass a
 * deleteActivity.
 */
import { memo } from 'react';
import { Text, View } from 'react-native';
import { text } from '@/components/design';
import { type ActivityRecord, ActivityStatus, ActivityType } from '@/core/api';
import { t } from '@/core/i18n';
import { ActivityMessages } from '../ActivityMessages';
import { ChatButton } from '../ChatButton';
import { CardButtons } from '../cards/CardButtons';
import { CardFrame, cardLayout } from '../cards/CardFrame';
import { DateColumn } from '../cards/DateColumn';
import { Horse } from '../Horse';
import type { CardProps } from '../lists/BaseActivityScreen';
import { riderOperations } from '../offeredOperations';
import { TypeAndStatus } from '../TypeAndStatus';
import { ActivityVideo, RiderVideo } from '../video/ActivityVideo';
import { ActivityCardTrainerInfo } from './ActivityCardTrainerInfo';

const { PENDING, ACCEPTED, DECLINED, FINISHED } = ActivityStatus;

/**
 * Without deleteActivity there is no remove button, whatever the activity allows. showStatus also
 * switches showToday on the stickers.
 */
type Props = CardProps & { showStatus?: boolean; deleteActivity?: (activity: ActivityRecord) => void };

/** A feedback booking, and any past activity with what the trainer wrote about it. */
export const FeedbackCard = memo(function FeedbackCard({
  activity,
  isUnreadMessages,
  showStatus,
  deleteActivity,
}: Props) {
  const { id, status, feedback, feedbackVideo, trainerId, riderId } = activity;
  const isFinished = status === FINISHED;
  // A declined feedback booking gets no videos. A finished training gets none either, though its
  // written feedback still shows, since that depends on the status alone.
  const hasVideos =
    activity.type === ActivityType.FEEDBACK && (status === PENDING || status === ACCEPTED || isFinished);
  // The trainer's own video needs FINISHED on top of hasVideos: an accepted booking that already
  // has a feedbackVideo still shows just the rider's.
  return (
    <CardFrame>
      <View style={cardLayout.row}>
        <DateColumn date={activity.date} />
        <ActivityCardTrainerInfo {...activity} />
        <TypeAndStatus
          activity={activity}
          showStatus={showStatus}
          showToday={showStatus}
          isFeedbackRiderCard
          style={cardLayout.stickers}
        />
      </View>
      <View style={cardLayout.row}>
        <View style={cardLayout.rest}>
          <Horse name={activity.horseName} photo={activity.horsePhotoAltSizes} />
        </View>
        <ChatButton trainerId={trainerId} riderId={riderId} isUnreadMessages={isUnreadMessages} />
      </View>
      {isFinished && !!feedback && (
        <Text selectable style={text.body}>
          {feedback}
        </Text>
      )}
      {hasVideos && <RiderVideo activity={activity} />}
      {hasVideos && isFinished && !!feedbackVideo && (
        <ActivityVideo activityId={id} video={feedbackVideo} text={t('Activity.PLAY_FEEDBACK_VIDEO_OF_TRAINER')} />
      )}
      {(status === DECLINED || status === ACCEPTED) && <ActivityMessages activity={activity} />}
      {deleteActivity && riderOperations(activity).includes('remove') && (
        <CardButtons buttons={[{ text: 'Activity.REMOVE', onPress: () => deleteActivity(activity) }]} />
      )}
    </CardFrame>
  );
});
