import { type ComponentType, useEffectEvent, useLayoutEffect } from 'react';
import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import type { HorseEventCreationParameters, SurfaceType } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  getHorseEventsCreationParamsError,
  getHorseEventsCreationParamsLoading,
  getHorseEventsQuestionnaires,
  getHorseEventsSurfaces,
  getHorseEventsTrainingTypes,
  loadHorseEventCreationParams,
} from '@/state/training-diary';

export type CreationParams = Omit<HorseEventCreationParameters, 'surfaceTypes'> & { surfaces: SurfaceType[] };

/** Shows the screen once the surfaces, training types and questionnaires are there, and hands them to it. */
export const withHorseEventCreationParams = <Props extends object>(Screen: ComponentType<Props & CreationParams>) =>
  function CreationParamsProvider(props: Props) {
    const dispatch = useAppDispatch();
    const surfaces = useAppSelector(getHorseEventsSurfaces);
    const trainingTypes = useAppSelector(getHorseEventsTrainingTypes);
    const questionnaires = useAppSelector(getHorseEventsQuestionnaires);
    const isLoading = useAppSelector(getHorseEventsCreationParamsLoading);
    const hasFailed = useAppSelector(getHorseEventsCreationParamsError);

    const load = () => {
      dispatch(loadHorseEventCreationParams()).catch(logUnhandled('withHorseEventCreationParams'));
    };
    const loadOnce = useEffectEvent(() => {
      if (!surfaces && !trainingTypes && !questionnaires) load();
    });
    // Before the first drawing is seen, which may show the failure of an earlier opening.
    useLayoutEffect(() => loadOnce(), []);

    if (surfaces && trainingTypes && questionnaires) {
      return <Screen {...props} surfaces={surfaces} trainingTypes={trainingTypes} questionnaires={questionnaires} />;
    }
    return hasFailed && !isLoading ? (
      <ErrorScreen showHeader onTryAgain={load} />
    ) : (
      <LoadingScreen showHeader size="large" />
    );
  };
