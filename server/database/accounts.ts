/** The accounts that a fresh server knows. `npm start` prints the two with a password. */
export const riderSignIn = { role: 'Rider', email: 'anna@example.com', password: 'a&b=c' } as const;
export const trainerSignIn = { role: 'Trainer', email: 'erik@example.com', password: 'ride-well' } as const;

export const riderId = '5b0f5a52-6f0c-4c6e-9d57-0a4f0d1c7a11';
export const trainerId = 'c2f3b1de-8a43-4f0e-b6a5-3f7d9e2b5c01';

/** The partner's link signs the rider in with this token and opens this analysis. */
export const partnerSignIn = { idToken: 'brovale-token-of-anna', analysisId: 'a7d1c9f4-2e55-4b0b-8c33-61b0f9a5e201' };
