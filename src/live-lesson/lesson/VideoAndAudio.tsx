import { useState } from 'react';
import { OkCancelMessageDialog } from '@/components/dialogs/OkCancelMessageDialog';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { Publisher } from '@/platform/live-video';
import { isPartnerExpert } from '@/state/activities';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getStreamParameters,
  StreamName,
  setTrainerVideo,
  switchCamera,
  toggleRecordingToast,
} from '@/state/live-lesson';
import { LiveSession } from '../session/LiveSession';
import { useLiveSession } from '../session/useLiveSession';
import { PLACES } from './controls/Controls';
import { Hints } from './hints/Hints';
import { LegalToast } from './hints/LegalToast';
import { LessonEntrance } from './LessonEntrance';
import { LessonOverlays } from './LessonOverlays';
import { LessonStage } from './LessonStage';
import { lessonStyles } from './lessonLook';
import { PublishStatus } from './PublishStatus';
import { TrainerVideo } from './TrainerVideo';
import { useInactivityTimeout } from './useInactivityTimeout';
import { useFilmingTurn, useIsOnAir } from './useIsOnAir';
import { useLessonStart } from './useLessonStart';
import { useRecording } from './useRecording';

const RESTARTS_BEFORE_SUGGESTION = 5;

/** The phone that films the ride. */
export default function VideoAndAudio({ navigation, route }: ScreenProps<'TrainingPublish'>) {
  const { activity } = route.params;
  const dispatch = useAppDispatch();
  const lesson = useAppSelector(({ training }) => training);
  const { publishToken, paused, publishAudio, cameraPosition, trainerVideo, isRecording, shouldShow } = lesson;
  const start = useLessonStart('video', activity.id, () => dispatch(getStreamParameters(activity.sessionId)));
  const session = useLiveSession();
  const isOnAir = useIsOnAir(session);
  const filmingTurn = useFilmingTurn();
  const recording = useRecording(activity);
  const [openedAt] = useState(Date.now);
  const [isSuggestionAnswered, setIsSuggestionAnswered] = useState(false);
  useInactivityTimeout(session.isAlone, navigation.popToTop);

  if (!start.isGranted || !publishToken) {
    const isRefused = start.hasFailed || (start.isGranted && lesson.areParametersRefused);
    return <LessonEntrance isRefused={isRefused} tryAgain={start.tryAgain} />;
  }

  const disableRecording = isPartnerExpert(activity.trainerId);
  const testConnection = () => {
    setIsSuggestionAnswered(true);
    navigation.navigate('StreamingQuality', { afterStreamingError: true });
  };

  return (
    <LessonStage>
      {isOnAir && (
        <LiveSession session={session} sessionId={activity.sessionId} token={publishToken} style={lessonStyles.fill}>
          <Publisher
            key={filmingTurn}
            properties={{
              name: StreamName.filmer,
              cameraPosition,
              resolution: '1280x720',
              frameRate: 30,
              publishAudio,
              audioFallbackEnabled: false,
            }}
            maxRetryAttempts={3}
            eventHandlers={{ error: session.restart, otrnError: session.restart }}
            style={trainerVideo ? lessonStyles.unseen : lessonStyles.fill}
          />
          <TrainerVideo session={session} hidden={!trainerVideo} filmerMode />
        </LiveSession>
      )}
      <LessonOverlays
        session={session}
        onFinished={navigation.popToTop}
        changeMode={() => dispatch(setTrainerVideo(!trainerVideo))}
        startRecording={recording.start}
        stopRecording={recording.stop}
        isRecording={isRecording}
        // It would lie over the words that the lesson is connecting.
        hasError={session.status === 'connected' && Boolean(lesson.archiveStartError || lesson.archiveStopError)}
        disableRecording={disableRecording}
      />
      {!paused && !trainerVideo && !disableRecording && (
        <PublishStatus
          isRecording={isRecording}
          lessonStartedAt={openedAt}
          recordingStartedAt={recording.startedAt}
          switchCamera={() => dispatch(switchCamera())}
        />
      )}
      {shouldShow && <LegalToast onOkPress={() => dispatch(toggleRecordingToast(false))} />}
      <Hints
        isCovered={paused || shouldShow}
        microphonePlace={PLACES.microphoneWithVideo}
        canRecord={!disableRecording}
      />
      {session.restarts >= RESTARTS_BEFORE_SUGGESTION && !isSuggestionAnswered && (
        <SuggestConnectionTesterModal onOk={testConnection} onCancel={() => setIsSuggestionAnswered(true)} />
      )}
    </LessonStage>
  );
}

const SuggestConnectionTesterModal = (answers: { onOk(): void; onCancel(): void }) => (
  <OkCancelMessageDialog
    titleText={t('Training.DETECTED_POOR_NETWORK')}
    messageText={t('Training.DO_YOU_WANT_TAKE_CONNECTION_TEST')}
    showCancelButton
    {...answers}
  />
);
