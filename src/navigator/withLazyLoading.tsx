import { type ComponentType, type JSXElementConstructor, type ReactNode, useEffect, useState } from 'react';
import { LoadingScreen } from '@/components/screen-states';
import { loadUntilItComes } from './loadUntilItComes';

/** The screen is the default export of what it loads. */
export type ScreenLoader<Props extends object> = () => Promise<{ default: JSXElementConstructor<Props> }>;

/** `fetch` gets the code before the screen is built, which then shows without a loading screen. */
type LazyScreen<Props extends object> = ComponentType<Props> & { fetch(): Promise<unknown> };

/**
 * Loads a screen's code when the screen is first built; from then on it shows at once. Not by `Suspense`, which keeps
 * its fallback for 300 ms however soon the code is there.
 */
export const withLazyLoading = <Props extends object>(
  load: ScreenLoader<Props>,
  fallback: ReactNode = <LoadingScreen />,
): LazyScreen<Props> => {
  let loaded: JSXElementConstructor<Props> | undefined;
  const fetch = async () => {
    loaded ??= (await loadUntilItComes(load)).default;
    return loaded;
  };

  return Object.assign(
    (props: Props) => <WhenLoaded loaded={loaded} fetch={fetch} screenProps={props} fallback={fallback} />,
    { fetch },
  );
};

type Props<ScreenProps> = {
  loaded: JSXElementConstructor<ScreenProps> | undefined;
  fetch(): Promise<JSXElementConstructor<ScreenProps>>;
  screenProps: ScreenProps;
  fallback: ReactNode;
};

const WhenLoaded = <ScreenProps extends object>({ loaded, fetch, screenProps, fallback }: Props<ScreenProps>) => {
  const [Screen, setScreen] = useState(() => loaded);
  const [failure, setFailure] = useState<{ error: unknown }>();
  useEffect(() => {
    if (Screen) return;
    fetch().then(
      (fetched) => setScreen(() => fetched),
      (error) => setFailure({ error }),
    );
  }, [Screen, fetch]);
  if (failure) throw failure.error;
  return Screen ? <Screen {...screenProps} /> : fallback;
};
