import { RESET_ERRORS } from '@/core/settings';
import { defineAction } from '@/core/store';

/** Clears what the payment screens show of earlier failures, in all their slices at once. */
export const resetErrors = defineAction(RESET_ERRORS);
