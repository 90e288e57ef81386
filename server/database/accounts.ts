import { analysisId } from './seedIds';

/** The accounts that a fresh server knows. `npm start` prints those with a password. */
export const riderSignIn = { role: 'Rider', email: 'anna@example.com', password: 'a&b=c' } as const;
export const friendSignIn = { role: 'Rider', email: 'lisa@example.com', password: 'ride-out' } as const;
export const trainerSignIn = { role: 'Trainer', email: 'erik@example.com', password: 'ride-well' } as const;
/** Has no payment account yet. */
export const newTrainerSignIn = { ...trainerSignIn, email: 'johan@example.com' } as const;
export const expertSignIn = { ...trainerSignIn, email: 'expert@example.com' } as const;

/** The partner's link signs the rider in with this token and opens this analysis. */
export const partnerSignIn = { idToken: 'brovale-token-of-anna', analysisId };
