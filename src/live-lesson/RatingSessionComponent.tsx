import dayjs from 'dayjs';
import { useState } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { Dialog } from '@/components/dialogs/Dialog';
import { OkCancelDialog } from '@/components/dialogs/OkCancelDialog';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import type { ActivityRecord, SessionRating } from '@/core/api';
import { type TextKey, t } from '@/core/i18n';
import { InAppRatingService } from '@/core/inAppRating';
import { logUnhandled } from '@/core/log';
import { font } from '@/core/theme';
import { getTrainingTypeNameOrRaw, isPartnerExpert } from '@/state/activities';
import { useAppDispatch } from '@/state/hooks';
import { saveRaingSession } from '@/state/live-lesson';
import { type Rating, RatingComponent } from './rating/RatingComponent';

const LOG_TAG = 'RatingSession';

const isGood = ({ stars = 0 }: Rating) => stars >= 4;

const toSessionRating = (activity: ActivityRecord, video: Rating, sound: Rating): SessionRating => ({
  id: 0,
  activityId: activity.id,
  sessionId: '',
  userId: '',
  videoRating: null,
  videoComment: null,
  audioRating: null,
  audioComment: null,
  SessionId: activity.sessionId,
  UserId: activity.riderId,
  VideoRating: video.stars,
  VideoComment: video.comment,
  AudioRating: sound.stars,
  AudioComment: sound.comment,
});

type Props = { activity: ActivityRecord; isVideoRatingVisible?: boolean; onCloseRating(): void };

export const RatingSessionComponent = ({ activity, isVideoRatingVisible = true, onCloseRating }: Props) => {
  const dispatch = useAppDispatch();
  const { withAnotherTry } = useAnotherTry('sending');
  const [video, setVideo] = useState<Rating>({});
  const [sound, setSound] = useState<Rating>({});
  const { date, duration, type, trainerName } = activity;
  const isMeeting = isPartnerExpert(activity.trainerId);

  const submit = () => {
    const rating = toSessionRating(activity, video, sound);
    withAnotherTry(() => dispatch(saveRaingSession(rating))).catch(logUnhandled(LOG_TAG));
    onCloseRating();
    if (isGood(sound) && (!isVideoRatingVisible || isGood(video))) {
      InAppRatingService.requestInAppRatingIfPossible().catch(logUnhandled(LOG_TAG));
    }
  };

  return (
    <OkCancelDialog
      hideCancelIcon
      showCancelButton
      okText={t('General.SUBMIT')}
      onOk={submit}
      onCancel={onCloseRating}
      style={styles.dialog}
    >
      <ScrollView
        showsVerticalScrollIndicator={false}
        alwaysBounceVertical={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.content}
      >
        <Dialog.Title text={t(isMeeting ? 'Activity.RATE_YOUR_MEETING' : 'Activity.RATE_YOUR_TRAINING')} />
        <Text style={styles.heading}>{t('Activity.SESSION_DETAILS')}</Text>
        <Detail label="Activity.DATE" value={date ? dayjs(date).format('DD MMM YYYY') : ''} />
        <Detail label="Activity.TIME" value={date ? dayjs(date).format('HH:mm') : ''} />
        <Detail label="Activity.DURATION" value={`${duration} min`} />
        {!isMeeting && <Detail label="Activity.TRAINING_TYPE_LABEL" value={getTrainingTypeNameOrRaw(type)} />}
        {!isMeeting && <Detail label="Activity.TRAINER" value={trainerName} />}
        {isVideoRatingVisible && (
          <RatingComponent title={t('Activity.HOW_WAS_THE_VIDEO_QUALITY')} value={video} onChange={setVideo} />
        )}
        <RatingComponent title={t('Activity.HOW_WAS_THE_SOUND_QUALITY')} value={sound} onChange={setSound} />
      </ScrollView>
    </OkCancelDialog>
  );
};

const Detail = ({ label, value }: { label: TextKey; value: string }) => (
  <View style={styles.detail}>
    <Text style={styles.label}>{t(label)}:</Text>
    <Text style={styles.value}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  dialog: { maxHeight: '95%' },
  content: { padding: space.small },
  heading: { ...text.body, marginTop: space.large, fontFamily: font.BOLD },
  detail: { flexDirection: 'row', gap: space.small, marginTop: space.xSmall },
  label: { ...text.label, width: '30%', minWidth: 96 },
  value: { ...text.label, flex: 1 },
});
