export const ErrorBoundary = {
  APP_CRASHED: 'The app crashed',
  WE_WILL_PROCESS_PROBLEM: 'We will process the problem.',
  YOU_CAN_TRY_AGAIN: 'You can either restart the application or try to resume the session.',
};
