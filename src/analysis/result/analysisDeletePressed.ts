import { createEventEmitter } from '@/core/events';

/** The header's trash can was pressed. Two tabs can each hold a result screen: only the focused one answers. */
export const analysisDeletePressed = createEventEmitter();
