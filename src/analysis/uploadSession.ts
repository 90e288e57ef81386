import { BackgroundUploader } from './uploads/BackgroundUploader';

export const startUploads = (userId: string) => BackgroundUploader.onSignIn(userId);

/** A start that ends signed out leaves the videos for whoever signs in next, if they are that person's. */
export const stopUploads = (reason: 'start' | 'signOut') =>
  reason === 'start' ? BackgroundUploader.pause() : BackgroundUploader.onSignOut();
