/** Ids that the seeds of several families, or the tests, name. */
export const riderId = '5b0f5a52-6f0c-4c6e-9d57-0a4f0d1c7a11';
export const friendId = '7e4c2d90-31b8-4f5a-a0c7-94d6e8b1f302';
export const trainerId = 'c2f3b1de-8a43-4f0e-b6a5-3f7d9e2b5c01';

export const horseIds = {
  saga: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d01',
  bella: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d02',
  /** The friend's, shared with the rider. */
  max: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d03',
} as const;

/** Saga's hack that was tracked by GPS. */
export const rideEventId = 'e3b7f1a4-5c28-4d96-8b0e-7a1c9d2f6e01';

export const analysisId = 'a7d1c9f4-2e55-4b0b-8c33-61b0f9a5e201';
