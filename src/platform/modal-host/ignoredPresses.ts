import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On a phone `pointerEvents` keeps presses from everything inside. */
export const useIgnoredPresses = (_view: RefObject<View | null>, _areIgnored: boolean) => undefined;
