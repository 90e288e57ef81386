import type { RefObject } from 'react';
import type { View } from 'react-native';

/** A phone has no focus that could wander under the modal. */
export const useHeldFocus = (_view: RefObject<View | null>, _isHeld: boolean) => undefined;
