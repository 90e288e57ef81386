import type { UserProfile } from '@/core/api';

/** What features do around a sign-in and a sign-out, handed over by them so that the session needn't know them. */
export type SessionServices = {
  /** Also brings what the other services need. */
  loadScreens(): Promise<void>;
  offerPushPrompt(): Promise<void>;
  tagPushUser(profile: UserProfile): void;
  startUploads(userId: string): void;
  stopUploads(reason: 'start' | 'signOut'): void;
  finishInterruptedRide(): Promise<void>;
};

const services: SessionServices = {
  loadScreens: async () => undefined,
  offerPushPrompt: async () => undefined,
  tagPushUser: () => undefined,
  startUploads: () => undefined,
  stopUploads: () => undefined,
  finishInterruptedRide: async () => undefined,
};

export const sessionServices: Readonly<SessionServices> = services;

export const connectSessionServices = (connected: Partial<SessionServices>) => {
  Object.assign(services, connected);
};
