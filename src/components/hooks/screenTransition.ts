import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** The screen rises from the bottom edge and sinks back when closed. */
export const screenTransitionBottomToTop = (): NativeStackNavigationOptions => ({ animation: 'slide_from_bottom' });
