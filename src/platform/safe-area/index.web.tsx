import { type PropsWithChildren, useContext, useEffect, useState } from 'react';
import { type EdgeInsets, SafeAreaProvider as Provider, SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { onSignal } from '../browser/signals';

export { type EdgeInsets, useSafeAreaInsets } from 'react-native-safe-area-context';

/** Given at once, so that the first drawing doesn't wait for a measurement. */
const initialMetrics = {
  insets: { top: 0, bottom: 0, left: 0, right: 0 },
  frame: { x: 0, y: 0, width: window.innerWidth, height: window.innerHeight },
};

const PlayableInsets = ({ children }: PropsWithChildren) => {
  const measured = useContext(SafeAreaInsetsContext);
  const [played, setPlayed] = useState<EdgeInsets>();
  useEffect(() => onSignal('insets', setPlayed), []);
  return <SafeAreaInsetsContext.Provider value={played ?? measured}>{children}</SafeAreaInsetsContext.Provider>;
};

export const SafeAreaProvider = ({ children }: PropsWithChildren) => (
  <Provider initialMetrics={initialMetrics}>
    <PlayableInsets>{children}</PlayableInsets>
  </Provider>
);
