import { type BlurEvent, View } from 'react-native';
import type { FocusAreaProps } from './contract';

const focusStaysInside = ({ currentTarget, nativeEvent }: BlurEvent) => {
  const area: unknown = currentTarget;
  const next: unknown = Reflect.get(nativeEvent, 'relatedTarget');
  return area instanceof Element && next instanceof Element && area.contains(next);
};

/** A field and what belongs to it: a browser moves the focus to a button before the press arrives there. */
export const FocusArea = ({ onLeave, ...rest }: FocusAreaProps) => (
  <View
    {...rest}
    onBlur={(event) => {
      if (!focusStaysInside(event)) onLeave();
    }}
  />
);
