import { type ComponentType, useEffect, useState } from 'react';
import { LoadingScreen } from '@/components/screen-states';

type Focusable = { navigation: { addListener(event: 'focus', listener: () => void): () => void } };

/** Holds a screen back until its route is focused for the first time. */
export const lazyScreen = <Props extends Focusable>(Screen: ComponentType<Props>): ComponentType<Props> =>
  function BuiltOnFocus(props: Props) {
    const { navigation } = props;
    const [ready, setReady] = useState(false);
    useEffect(() => (ready ? undefined : navigation.addListener('focus', () => setReady(true))), [navigation, ready]);
    return ready ? <Screen {...props} /> : <LoadingScreen />;
  };
