import { type ComponentType, type JSXElementConstructor, lazy, type ReactNode, Suspense, useState } from 'react';
import { LoadingScreen } from '@/components/screen-states';
import { loadUntilItComes } from './loadUntilItComes';

/** The screen is the default export of what it loads. */
export type ScreenLoader<Props extends object> = () => Promise<{ default: JSXElementConstructor<Props> }>;

/** `fetch` gets the code before the screen is built, which then shows without a loading screen. */
type LazyScreen<Props extends object> = ComponentType<Props> & { fetch(): Promise<unknown> };

/** Loads a screen's code when the screen is first built; from then on it shows at once. */
export const withLazyLoading = <Props extends object>(
  load: ScreenLoader<Props>,
  fallback: ReactNode = <LoadingScreen />,
): LazyScreen<Props> => {
  let loaded: ComponentType<Props> | undefined;
  const fetch = async () => {
    loaded = (await loadUntilItComes(load)).default as ComponentType<Props>;
    return { default: loaded };
  };
  const createScreen = () =>
    lazy<ComponentType<Props>>(async () => {
      try {
        return await fetch();
      } catch (error) {
        // A lazy component keeps its failure for ever: the next opening of the screen must load anew.
        screen = createScreen();
        throw error;
      }
    });
  let screen = createScreen();
  return Object.assign(
    (props: Props) => <WhenLoaded chooseScreen={() => loaded ?? screen} screenProps={props} fallback={fallback} />,
    { fetch },
  );
};

type Props<ScreenProps> = {
  chooseScreen: () => ComponentType<ScreenProps>;
  screenProps: ScreenProps;
  fallback: ReactNode;
};

const WhenLoaded = <ScreenProps extends object>({ chooseScreen, screenProps, fallback }: Props<ScreenProps>) => {
  const [Screen] = useState(chooseScreen);
  return (
    <Suspense fallback={fallback}>
      <Screen {...screenProps} />
    </Suspense>
  );
};
