import { type ComponentType, type JSXElementConstructor, lazy, Suspense, useState } from 'react';
import { LoadingScreen } from '@/components/screen-states';
import { askToTryAgain } from '@/core/notify';

/** The screen is the default export of what it loads. */
export type ScreenLoader<Props extends object> = () => Promise<{ default: JSXElementConstructor<Props> }>;

/** Only a browser fetches code while it runs; there the connection may be gone. */
const isConnectionLost = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError';

const loadUntilItComes = async <Loaded,>(load: () => Promise<Loaded>): Promise<Loaded> => {
  try {
    return await load();
  } catch (error) {
    if (!isConnectionLost(error)) throw error;
    await askToTryAgain();
    return loadUntilItComes(load);
  }
};

/** Loads a screen's code when the screen is first built; from then on it shows at once. */
export const withLazyLoading = <Props extends object>(load: ScreenLoader<Props>): ComponentType<Props> => {
  const createScreen = () =>
    lazy<ComponentType<Props>>(async () => {
      try {
        return (await loadUntilItComes(load)) as { default: ComponentType<Props> };
      } catch (error) {
        // A lazy component keeps its failure for ever: the next opening of the screen must load anew.
        screen = createScreen();
        throw error;
      }
    });
  let screen = createScreen();
  return (props) => <WithLoadingScreen chooseScreen={() => screen} screenProps={props} />;
};

type Props<ScreenProps> = { chooseScreen: () => ComponentType<ScreenProps>; screenProps: ScreenProps };

const WithLoadingScreen = <ScreenProps extends object>({ chooseScreen, screenProps }: Props<ScreenProps>) => {
  const [Screen] = useState(chooseScreen);
  return (
    <Suspense fallback={<LoadingScreen />}>
      <Screen {...screenProps} />
    </Suspense>
  );
};
