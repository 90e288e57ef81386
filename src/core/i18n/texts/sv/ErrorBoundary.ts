/*
 * Swedish texts shown after a crash, offering to resume the session or restart the app.
 */
import type { ErrorBoundary as English } from '../en/ErrorBoundary';
import type { TextsLike } from '../types';

export const ErrorBoundary: TextsLike<typeof English> = {
  APP_CRASHED: 'Appen kraschade',
  WE_WILL_PROCESS_PROBLEM: 'Vi jobbar på att lösa problemet.',
  YOU_CAN_TRY_AGAIN: 'Du kan antingen återuppta sessionen eller starta om appen.',
};
