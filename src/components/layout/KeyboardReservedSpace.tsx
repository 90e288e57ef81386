import { Animated } from 'react-native';
import { useKeyboardAnimatedHeight } from '@/components/dialogs/useKeyboardAnimatedHeight';

/** Keeps what stands above it clear of the keyboard. */
export const KeyboardReservedSpace = () => <Animated.View style={{ height: useKeyboardAnimatedHeight() }} />;
