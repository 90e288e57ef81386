import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { getHorseEvent, type HorseEventRecord, isEventGone, isOutOfReach } from '@/core/api';
import { createLogger, logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorseEventData, loadHorseEvent, loadMyHorses, patchLoadedHorseEventData } from '@/state/training-diary';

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
  const [event, setEvent] = useState<HorseEventRecord>();
  // The next load may be answered before the form has been drawn away, which would leave its old values in it.
  const [formKey, setFormKey] = useState(0);

  if (stored !== seen) {
    setSeen(stored);
    if (stored?.id === eventId) setEvent(stored);
  }

  const load = useCallback(() => {
    setFailure(undefined);
    // The store hears nothing of this load once another event has been opened over it.
    dispatch(loadHorseEvent(eventId)).then(
      ({ data }) => setEvent((held) => held ?? data),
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
  useCurrentAnalyses(eventId);

  const forget = () => {
    setEvent(undefined);
    setFormKey((key) => key + 1);
  };

  return { event, formKey, failure, load, forget };
};

export type LoadedEvent = ReturnType<typeof useLoadedEvent>;

const useCurrentAnalyses = (eventId: string) => {
  const dispatch = useAppDispatch();
  const navigation = useNavigation<ScreenProps['navigation']>();
  useEffect(() => {
    let newest: symbol | undefined;
    const stop = AnalysesListDataSource.addInvalidatedListener(async () => {
      const run = Symbol();
      newest = run;
      try {
        const { analyses } = (await getHorseEvent(eventId)).data;
        if (newest === run) dispatch(patchLoadedHorseEventData({ id: eventId, analyses }));
      } catch (error) {
        if (!isEventGone(error)) logger.error('Error refreshing analyses', error);
        else if (newest === run) navigation.popToTop();
      }
    });
    return () => {
      newest = undefined;
      stop();
    };
  }, [dispatch, navigation, eventId]);
};
