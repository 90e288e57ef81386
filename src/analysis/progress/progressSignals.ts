import { Animated } from 'react-native';
import { createEventEmitter } from '@/core/events';
import { hasNativeDriver } from '@/platform/animation';

/** How far the progress screen is scrolled. It outlives the screen, for the header is drawn apart from it. */
export const progressScrollOffsetY = new Animated.Value(0, { useNativeDriver: hasNativeDriver });

export const headerMetricButtonPressed = createEventEmitter();

export const progressScrollToTopRequested = createEventEmitter();
