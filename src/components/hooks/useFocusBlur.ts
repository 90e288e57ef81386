import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

type Listener = (() => void) | undefined;

/** Calls the latest functions when the hosting screen gains or loses focus. */
export const useFocusBlur = (onFocus?: Listener, onBlur?: Listener): void => {
  const navigation = useNavigation();
  const focus = useEffectEvent(() => onFocus?.());
  const blur = useEffectEvent(() => onBlur?.());

  useEffect(() => {
    let hasHeard = false;
    let isShown = true;
    const stops = [
      navigation.addListener('focus', () => {
        hasHeard = true;
        focus();
      }),
      navigation.addListener('blur', () => {
        hasHeard = true;
        blur();
      }),
    ];
    // A screen whose code arrives late is shown after its focus event.
    queueMicrotask(() => {
      if (isShown && !hasHeard && navigation.isFocused()) focus();
    });
    return () => {
      isShown = false;
      for (const stop of stops) stop();
    };
  }, [navigation]);
};

/** `useFocusBlur` for screens that cannot call hooks. */
export const NavigationEvents = ({ onFocus, onBlur }: { onFocus?: Listener; onBlur?: Listener }) => {
  useFocusBlur(onFocus, onBlur);
  return null;
};
