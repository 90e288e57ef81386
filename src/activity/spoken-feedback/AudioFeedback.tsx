/*
 * Lets a trainer answer an activity with text and a recording. The route brings the activity
 * itself or only its id, in which case it is first loaded through the store; both ways end in the
 * same form. What the form hands over is dispatched as an upload, and progress and failure come
 * back through selectors, not through the result of the dispatch.
 */
import { useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadFailure, LoadingScreen, UploadingProgressIndicator } from '@/components/screen-states';
import type { ActivityRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import {
  getActivityForAudioFeedback,
  getActivityForAudioFeedbackError,
  getActivityForAudioFeedbackLoading,
  getFeedbackAudioUploadingProgress,
  getIsFeedbackAudioUploading,
  getIsFeedbackAudioUploadingFailed,
  loadActivityForAudioFeedback,
  uploadAudioFeedbackFile,
} from '@/state/feedback';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { LOG_TAG } from './useVoiceRecorder';
import { type SpokenFeedback, VoiceRecordingScreen } from './VoiceRecordingScreen';

type Navigation = Pick<ScreenProps<'AudioFeedback'>, 'navigation'>;

export default function AudioFeedback({ navigation, route }: ScreenProps<'AudioFeedback'>) {
  const { activity, activityId } = route.params;
  // A whole activity wins over an id. The key gives another activity a fresh form, so text and
  // recording can't carry over to it.
  if (activity) return <Answer key={activity.id} activity={activity} navigation={navigation} />;
  return activityId ? <LoadedAnswer activityId={activityId} navigation={navigation} /> : null;
}

/**
 * The selectors for the loaded activity take no id, so what they return may belong to another one.
 * Hence the two checks against activityId below: one on what was asked for, one on what arrived.
 */
const LoadedAnswer = ({ activityId, navigation }: Navigation & { activityId: string }) => {
  const dispatch = useAppDispatch();
  const activity = useAppSelector(getActivityForAudioFeedback);
  const isLoading = useAppSelector(getActivityForAudioFeedbackLoading);
  const hasFailed = useAppSelector(getActivityForAudioFeedbackError);
  // Until then the store tells of an earlier visit.
  const [askedId, setAskedId] = useState<string>();

  // Also serves as the retry after a failure. The id is marked as asked only once the request has
  // been dispatched.
  const load = useCallback(() => {
    dispatch(loadActivityForAudioFeedback(activityId)).catch(logUnhandled(LOG_TAG));
    setAskedId(activityId);
  }, [dispatch, activityId]);
  // A new activityId makes a new load, which runs this again. Going from a to b, askedId is still
  // a on the first render, so the loading screen shows until the effect has run.
  useEffect(load, [load]);

  // Must come before the failure check, or an error left by an earlier visit would flash up before
  // this one has asked.
  if (isLoading || askedId !== activityId) return <LoadingScreen size="large" />;
  if (hasFailed) return <LoadFailure onTryAgain={load} style={styles.failed} />;
  // An activity with a different id shows nothing, as a form for it would send the answer to the
  // wrong booking.
  return activity?.id === activityId ? <Answer activity={activity} navigation={navigation} /> : null;
};

const Answer = ({ activity: { id, video }, navigation }: Navigation & { activity: ActivityRecord }) => {
  const dispatch = useAppDispatch();
  const isUploading = useAppSelector(getIsFeedbackAudioUploading);
  const hasFailed = useAppSelector(getIsFeedbackAudioUploadingFailed(id));
  // Never goes back to false. Sent without a failure keeps the form locked, even after the upload
  // has ended; with a failure isSending is true && !true, so false, and the trainer can send
  // again.
  const [wasSent, setSent] = useState(false);

  const handleSendFeedback = ({ feedbackText, audioPath, audioMime, keys }: SpokenFeedback) => {
    dispatch(uploadAudioFeedbackFile(id, feedbackText, audioPath, audioMime, keys));
    setSent(true);
  };

  // The form is only hidden during an upload: after a failure its text and recording are still there.
  return (
    <>
      {isUploading && <UploadingAudio />}
      {/* Without a lasting view its content would move as the screen closes, which can end an Android app. */}
      <View collapsable={false} style={isUploading ? styles.hidden : styles.form}>
        <VoiceRecordingScreen
          navigation={navigation}
          videoUrl={video ?? ''}
          audioFileGuid={id}
          errorMessage={hasFailed ? t('AudioFeedback.CANT_UPLOAD_AUDIO') : undefined}
          isSending={wasSent && !hasFailed}
          onSend={handleSendFeedback}
        />
      </View>
    </>
  );
};

/**
 * Reads the progress itself, so that each step redraws the indicator and not the hidden form.
 */
const UploadingAudio = () => (
  <UploadingProgressIndicator
    headerText={t('AudioFeedback.AUDIO_UPLOADING_MESSAGE')}
    progressData={useAppSelector(getFeedbackAudioUploadingProgress)}
  />
);

const styles = StyleSheet.create({
  form: { flex: 1 },
  hidden: { display: 'none' },
  failed: { flex: 1, backgroundColor: colors.white },
});
