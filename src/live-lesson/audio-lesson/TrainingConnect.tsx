import { useEffect } from 'react';
import type { ScreenProps } from '@/navigator/routeParams';
import { Publisher } from '@/platform/live-video';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getConnectToken, StreamName, setWithCamera } from '@/state/live-lesson';
import { PLACES } from '../lesson/controls/Controls';
import { Hints } from '../lesson/hints/Hints';
import { LessonEntrance } from '../lesson/LessonEntrance';
import { LessonOverlays } from '../lesson/LessonOverlays';
import { LessonStage } from '../lesson/LessonStage';
import { lessonStyles } from '../lesson/lessonLook';
import { TrainerVideo } from '../lesson/TrainerVideo';
import { useIsOnAir } from '../lesson/useIsOnAir';
import { useLessonStart } from '../lesson/useLessonStart';
import { LiveSession } from '../session/LiveSession';
import { useLiveSession } from '../session/useLiveSession';

/** The phone that the rider carries while somebody else films. */
export default function TrainingConnect({ navigation, route }: ScreenProps<'TrainingConnect'>) {
  const { id, sessionId } = route.params.activity;
  const dispatch = useAppDispatch();
  const { connectToken, publishAudio, paused } = useAppSelector(({ training }) => training);
  const start = useLessonStart('audio', id, () => dispatch(getConnectToken(sessionId)));
  const session = useLiveSession();
  const isOnAir = useIsOnAir(session);

  useEffect(() => () => void dispatch(setWithCamera(false)), [dispatch]);

  if (!start.isGranted || !connectToken)
    return <LessonEntrance isRefused={start.hasFailed} tryAgain={start.tryAgain} />;
  return (
    <LessonStage>
      {isOnAir && (
        <LiveSession session={session} sessionId={sessionId} token={connectToken} style={lessonStyles.fill}>
          <Publisher
            properties={{ name: StreamName.rider, videoTrack: false, publishAudio }}
            maxRetryAttempts={3}
            style={lessonStyles.unseen}
          />
          <TrainerVideo session={session} />
        </LiveSession>
      )}
      <LessonOverlays session={session} onFinished={navigation.popToTop} />
      <Hints isCovered={paused} microphonePlace={PLACES.microphoneAlone} />
    </LessonStage>
  );
}
