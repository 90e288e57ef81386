import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useIsMounted } from '@/components/hooks/useIsMounted';
import type { ActivityRecord } from '@/core/api';
import { t } from '@/core/i18n';
import { logTrace, logUnhandled, logWarn } from '@/core/log';
import { useAppDispatch } from '@/state/hooks';
import { startRecording, stopRecording } from '@/state/live-lesson';
import type { AppState } from '@/state/types';
import { LOG_TAG } from './useLessonStart';

/** No recording outlasts the screen. */
export const useRecording = ({ sessionId, trainerName }: ActivityRecord) => {
  const dispatch = useAppDispatch();
  const store = useStore<AppState>();
  const isMounted = useIsMounted();
  const { withAnotherTry } = useAnotherTry('command');
  const [startedAt, setStartedAt] = useState(Date.now);

  const [stopArchive] = useState(() => (archiveId: string) => {
    logTrace(LOG_TAG, 'Recording stop', { archiveId });
    withAnotherTry(
      () => dispatch(stopRecording(archiveId)),
      () => t('Recording.ERROR_TITLE'),
    ).catch(logUnhandled(LOG_TAG));
  });

  useEffect(
    () => () => {
      const { archiveId, isRecording } = store.getState().training;
      if (archiveId && isRecording) stopArchive(archiveId);
    },
    [store, stopArchive],
  );

  const start = () => {
    logTrace(LOG_TAG, 'Recording start', { sessionId });
    dispatch(startRecording({ sessionId, name: trainerName }))
      .then(({ data }) => {
        // A finished lesson has left the store while its screen still slides away.
        if (!isMounted() || !store.getState().training.isRecording) stopArchive(data.id);
      })
      .catch(logUnhandled(LOG_TAG));
    setStartedAt(Date.now());
  };

  const stop = () => {
    const { archiveId } = store.getState().training;
    if (archiveId) stopArchive(archiveId);
    else logWarn(LOG_TAG, 'Recording not started yet');
  };

  return { startedAt, start, stop };
};
