import { BackgroundUploader } from './uploads/BackgroundUploader';

export const startUploads = (userId: string) => BackgroundUploader.onSignIn(userId);

/** Only who signs out gives their videos up. Otherwise they wait for the next sign-in, and go on if it is that person's. */
export const stopUploads = (reason: 'start' | 'revoked' | 'signOut') =>
  reason === 'signOut' ? BackgroundUploader.onSignOut() : BackgroundUploader.pause();
