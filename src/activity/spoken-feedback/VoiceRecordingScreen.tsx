/*
 * Lets the trainer speak over a video, add text and send both. useVoiceRecorder supplies the
 * recorder, its status and what the video needs to keep step with it; the screen turns these into
 * controls and asks before it discards or sends. Sending runs in a fixed order: confirm, finish
 * the recording, leave full screen, hand everything to onSend. The parent does the upload and
 * reports back through isSending and errorMessage.
 */
import { useCallback, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { ErrorDialog, promiseDialog, SingleActionDialog } from '@/components/dialogs';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { ValidationError } from '@/components/inputs/ValidationError';
import { ScreenContainer } from '@/components/layout/ScreenContainer';
import type { WriteKeys } from '@/core/api/idempotency';
import { type TextKey, t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useKeepAwake } from '@/platform/keep-awake';
import { useSafeAreaInsets } from '@/platform/safe-area';
import { FeedbackForm } from './FeedbackForm';
import { LetterboxedVideo } from './LetterboxedVideo';
import { RecordControls } from './RecordControls';
import { LOG_TAG, useVoiceRecorder } from './useVoiceRecorder';
import { RecordingStatus } from './voiceRecorder';

const AUDIO_MIME = 'audio/aac';

/**
 * audioPath is null when finish yields no file; audioMime is filled in even then.
 */
export type SpokenFeedback = { feedbackText: string; audioPath: string | null; audioMime: string; keys: WriteKeys };

type Props = Pick<ScreenProps<'AudioFeedback'>, 'navigation'> & {
  videoUrl: string;
  audioFileGuid: string;
  errorMessage?: string;
  /**
   * Disables the send button and keeps a new recording from being started.
   */
  isSending: boolean;
  onSend(feedback: SpokenFeedback): void;
};

/**
 * True for OK alone, so closing the dialog in any other way counts as no. It takes text keys and
 * translates them here.
 */
const confirm = async (title: TextKey, message: TextKey, okText?: TextKey) =>
  (await promiseDialog(SingleActionDialog, { title: t(title), message: t(message), okText: okText && t(okText) })) ===
  SingleActionDialog.Result.OK;

/** The words are lost then, which the trainer must hear of before anything is sent. */
const tellRecordingFailed = async (error: unknown) => {
  logUnhandled(LOG_TAG)(error);
  // Awaited, so that the promise given to the guard settles only once the dialog has closed.
  await promiseDialog(ErrorDialog);
};

export const VoiceRecordingScreen = ({
  navigation,
  videoUrl,
  audioFileGuid,
  errorMessage,
  isSending,
  onSend,
}: Props) => {
  const { recorder, status, isRunning, isMicrophoneRefused, videoRef, onVideoEnd, isVideoPaused } =
    useVoiceRecorder(audioFileGuid);
  // Undefined until the video has loaded, and the controls wait for that. The check is for
  // undefined and not for falsy: a length of 0 still gives controls, just without a timer.
  const [maxTime, setMaxTime] = useState<number>();
  const [hasVideoFailed, setVideoFailed] = useState(false);
  const [isMaximized, setMaximized] = useState(false);
  // One guard shared by record, pause, stop, discard and send, since they all work on the same
  // recorder. Playback doesn't go through it.
  const alone = useOneAtATime(LOG_TAG);
  const isMounted = useIsMounted();
  const insets = useSafeAreaInsets();
  // A recording that is still running or paused counts too, so the question before sending speaks
  // of voice feedback.
  const hasRecording = status !== RecordingStatus.NOT_STARTED_YET;

  const onVideoError = useCallback(() => setVideoFailed(true), []);
  // State and route parameter must change together: the state sizes the video and hides the status
  // bar, the parameter carries hideHeader to the navigation. Setting one alone would leave them at
  // odds.
  const maximize = useCallback(
    (hideHeader: boolean) => {
      setMaximized(hideHeader);
      navigation.setParams({ hideHeader });
    },
    [navigation],
  );

  const discard = async () => {
    const isSure = await confirm(
      'AudioFeedback.CONFIRM_DISCARDING',
      'AudioFeedback.DO_YOU_WANT_RECORD_AGAIN',
      'AudioFeedback.DISCARD',
    );
    if (isSure) recorder.discard();
  };

  const send = async (feedbackText: string) => {
    Keyboard.dismiss();
    const question = hasRecording
      ? 'AudioFeedback.CONFIRM_SENDING_VOICE_FEEDBACK'
      : 'AudioFeedback.CONFIRM_SENDING_TEXT_FEEDBACK';
    // Asked before the recorder is finished, so that a no leaves the recording as it was.
    if (!(await confirm('AudioFeedback.CONFIRM_SENDING_FEEDBACK', question))) return;
    // If this rejects, the lines below don't run: the caller's catch shows the error and nothing
    // is sent.
    const audioPath = await recorder.finish();
    // The screen may have closed while the dialog or the recorder was awaited; its feedback is
    // then dropped.
    if (!isMounted()) return;
    // Brings hideHeader back to false before the parent takes over.
    if (isMaximized) maximize(false);
    onSend({ feedbackText, audioPath, audioMime: AUDIO_MIME, keys: recorder.keys });
  };

  return (
    <ScreenContainer scrollable contentContainerStyle={styles.page}>
      <FocusAwareStatusBar barStyle="light-content" hidden={isMaximized} />
      {isRunning && <StayingAwake />}
      <LetterboxedVideo
        videoUrl={videoUrl}
        videoRef={videoRef}
        paused={isVideoPaused}
        maximized={isMaximized}
        onMaximizedChange={maximize}
        onLoaded={setMaxTime}
        onEnd={onVideoEnd}
        onError={onVideoError}
      />
      <View style={[styles.below, { paddingBottom: insets.bottom }]}>
        {hasVideoFailed && <Failure text={t('AudioFeedback.INVALID_VIDEO_FILE')} />}
        {errorMessage ? <Failure text={errorMessage} /> : null}
        {isMicrophoneRefused && <Failure text={t('AudioFeedback.NEED_TO_ALLOW_MICROPHONE')} />}
        {maxTime !== undefined && !isMicrophoneRefused && (
          <RecordControls
            recordingStatus={status}
            time={recorder.time}
            maxTime={maxTime}
            onStart={() => isSending || alone(recorder.record)}
            onPause={() => alone(recorder.pause)}
            onStop={() => alone(() => recorder.stop().catch(tellRecordingFailed))}
            onStartPlaybackRecording={recorder.play}
            onPausePlaybackRecording={recorder.pausePlayback}
            onDiscardRecording={() => alone(discard)}
          />
        )}
        <FeedbackForm
          hasRecording={hasRecording}
          isSending={isSending}
          onSend={(feedbackText) => alone(() => send(feedbackText).catch(tellRecordingFailed))}
        />
      </View>
    </ScreenContainer>
  );
};

/** Past the video's end nothing else keeps the phone from locking itself, which stops the recording in mid-sentence. */
const StayingAwake = () => {
  // A hook can't be called under a condition, so it sits in a component that is mounted only while
  // isRunning holds.
  useKeepAwake();
  return null;
};

const Failure = ({ text }: { text: string }) => <ValidationError text={text} style={styles.failure} />;

/**
 * The page has no padding on top or at the sides, which lets the video reach the edges; the part
 * below it sets its own.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 0, paddingHorizontal: 0 },
  below: { flexGrow: 1, gap: space.medium, paddingTop: space.large, paddingHorizontal: space.large },
  failure: { textAlign: 'center' },
});
