import { createEventEmitter } from '@/core/events';

export const AuthEvents = {
  signedIn: createEventEmitter<void>(),
  signedOut: createEventEmitter<void>(),
};
