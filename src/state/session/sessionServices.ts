import type { UserProfile } from '@/core/api';
import { createHandOver } from '../handOver';

/** What features do around a sign-in and a sign-out, handed over by them so that the session needn't know them. */
export type SessionServices = {
  loadScreens(): Promise<void>;
  offerPushPrompt(): Promise<void>;
  forgetInvitation(): void;
  tagPushUser(profile: UserProfile): void;
  forgetPushUser(): void;
  startUploads(userId: string): void;
  stopUploads(reason: 'start' | 'revoked' | 'signOut'): void;
  finishInterruptedRide(): Promise<void>;
  /** Of an activity or a request for feedback, whose upload the sign-out or the end of the app has broken off. */
  tellOfMissingFiles(): Promise<void>;
  /** Once the document database takes them. */
  sendUnsentMessages(userId: string): Promise<void>;
};

export const [sessionServices, connectSessionServices] = createHandOver<SessionServices>('session');
