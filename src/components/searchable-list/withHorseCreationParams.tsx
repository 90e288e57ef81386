import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { FocusAwareStatusBar } from '@/components/header/FocusAwareStatusBar';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { HorseCreationParameters } from '@/core/api';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getHorseCreationParams, loadHorseCreationParams } from '@/state/training-diary';

/** Shows the screen, or a part of one, once the lists of breeds, disciplines and colours are there, and hands them to it. */
export const withHorseCreationParams = <Props extends object>(
  Screen: ComponentType<Props & HorseCreationParameters>,
  isPart = false,
) =>
  function CreationParamsProvider(props: Props) {
    const dispatch = useAppDispatch();
    const { breeds, disciplines, colours, loading, error } = useAppSelector(getHorseCreationParams);

    const load = () => {
      dispatch(loadHorseCreationParams()).catch(logUnhandled('withHorseCreationParams'));
    };
    const loadOnce = useEffectEvent(() => {
      if (!breeds && !disciplines && !colours) load();
    });
    useEffect(() => loadOnce(), []);

    const draw = () => {
      if (breeds && disciplines && colours) {
        return <Screen {...props} breeds={breeds} disciplines={disciplines} colours={colours} />;
      }
      if (loading) return <LoadingScreen showHeader={!isPart} size="large" />;
      if (!error) return null;
      return isPart ? <LoadFailure onTryAgain={load} /> : <ErrorScreen showHeader onTryAgain={load} />;
    };
    return (
      <>
        <FocusAwareStatusBar barStyle="light-content" />
        {draw()}
      </>
    );
  };
