import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { getHorseEvent, type HorseEventRecord, isEventGone, isOutOfReach } from '@/core/api';
import { createLogger, logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorseEventData, loadHorseEvent, loadMyHorses, patchLoadedHorseEventData } from '@/state/training-diary';
import { UnfinishedGpsTracker } from '../UnfinishedGpsTracker';

const TAG = 'EditHorseEvent';
const logger = createLogger(TAG);

/**
 * The store has one place for an event. The screen takes from it only what comes after its own opening, and keeps
 * that when the place is emptied for another event: the form would go with it, and all that was typed.
 */
export const useLoadedEvent = ({ eventId, onHorseEventDeleted }: ScreenProps<'EditHorseEvent'>['route']['params']) => {
  const dispatch = useAppDispatch();
  const stored = useAppSelector(getHorseEventData);
  const [failure, setFailure] = useState<'failed' | 'gone'>();
  const [seen, setSeen] = useState(stored);
  const [held, setHeld] = useState<HorseEventRecord>();
  // Apart from `held`: React may undo what a drawing sets when the same state has also been set from outside.
  const [answer, setAnswer] = useState<HorseEventRecord>();
  // The next load may be answered before the form has been drawn away, which would leave its old values in it.
  const [formKey, setFormKey] = useState(0);

  if (stored !== seen) {
    setSeen(stored);
    if (stored?.id === eventId) setHeld(stored);
  }

  const load = useCallback(() => {
    setFailure(undefined);
    // The store hears nothing of this load once another event has been opened over it.
    dispatch(loadHorseEvent(eventId)).then(
      ({ data }) => setAnswer(data),
      (error: unknown) => {
        logger.error('Error loading', error);
        setFailure(isEventGone(error) ? 'gone' : 'failed');
        // The list that led here still shows it.
        if (isEventGone(error)) onHorseEventDeleted?.({ subsequentToo: false });
        // Its horse may be shared no more.
        else if (isOutOfReach(error)) dispatch(loadMyHorses()).catch(logUnhandled(TAG));
      },
    );
  }, [dispatch, eventId, onHorseEventDeleted]);
  useEffect(load, [load]);
  useCurrentParts(eventId);

  const forget = () => {
    setHeld(undefined);
    setAnswer(undefined);
    setFormKey((key) => key + 1);
  };

  return { event: held ?? answer, formKey, failure, load, forget };
};

export type LoadedEvent = ReturnType<typeof useLoadedEvent>;

/** What changes by itself while the form is open. */
const useCurrentParts = (eventId: string) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps['navigation']>();
  useEffect(() => {
    let newest: symbol | undefined;
    const refresh = async () => {
      const run = Symbol();
      newest = run;
      try {
        const { analyses, duration, rideStatistics } = (await getHorseEvent(eventId)).data;
        if (newest === run) dispatch(patchLoadedHorseEventData({ id: eventId, analyses, duration, rideStatistics }));
      } catch (error) {
        if (!isEventGone(error)) logger.error('Error refreshing', error);
        else if (newest === run) navigation.popToTop();
      }
    };
    const stops = [
      AnalysesListDataSource.addInvalidatedListener(refresh),
      UnfinishedGpsTracker.completedEmitter.addListener(refresh),
    ];
    return () => {
      newest = undefined;
      for (const stop of stops) stop();
    };
  }, [dispatch, navigation, eventId]);
};
