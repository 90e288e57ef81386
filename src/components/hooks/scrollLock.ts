import { createObservableValue } from '@/core/events';
import { isIOS } from '@/core/settings';
import { useObservableValue } from './useObservableValue';

/** True while a swipe area inside a scroll view holds the touch. */
export const scrollDisabledByPanResponder = createObservableValue(false);

export const useScrollDisabledByPanResponderIos = (scrollEnabled: boolean | undefined = true): boolean | undefined => {
  const isDisabled = useObservableValue(scrollDisabledByPanResponder);
  return scrollEnabled && !isDisabled;
};

/** Android gives the touch to one of the two by itself. */
export const useScrollDisabledByPanResponderAndroid = (scrollEnabled?: boolean): boolean | undefined => scrollEnabled;

export const useScrollEnabledByPanResponder = isIOS
  ? useScrollDisabledByPanResponderIos
  : useScrollDisabledByPanResponderAndroid;
