/** Ids that the seeds of several families, or the tests, name. */
export const riderId = '5b0f5a52-6f0c-4c6e-9d57-0a4f0d1c7a11';
export const friendId = '7e4c2d90-31b8-4f5a-a0c7-94d6e8b1f302';
export const trainerId = 'c2f3b1de-8a43-4f0e-b6a5-3f7d9e2b5c01';
/** The insurance partner's account, which the app knows by this id. */
export const partnerExpertId = '7d0c4b52-3f0e-4c1a-9a56-2b8f6e1d9c30';
export const secondTrainerId = '0c1a7e52-1111-4a6b-8f10-5d2f6a7b1001';

/** The trainer's students beside the rider and the friend. */
export const studentIds = {
  karin: '3f8b6d24-90c1-4e7a-b2d5-6a1e4c7f9b01',
  jonas: '3f8b6d24-90c1-4e7a-b2d5-6a1e4c7f9b02',
  ebba: '3f8b6d24-90c1-4e7a-b2d5-6a1e4c7f9b03',
  tove: '3f8b6d24-90c1-4e7a-b2d5-6a1e4c7f9b04',
} as const;

export const horseIds = {
  saga: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d01',
  bella: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d02',
  /** The friend's, shared with the rider and the trainer. */
  max: '9d6a3c10-77aa-4e0c-9a51-2f1f4b6c3d03',
} as const;

/** Saga's hack that was tracked by GPS. */
export const rideEventId = 'e3b7f1a4-5c28-4d96-8b0e-7a1c9d2f6e01';

/** Of Anna's seat in trot, her newest. */
export const analysisId = 'a7d1c9f4-2e55-4b0b-8c33-61b0f9a5e201';

export const analysisIds = {
  /** Saga's newest, in trot. */
  horse: 'a7d1c9f4-2e55-4b0b-8c33-61b0f9a5e202',
  /** Anna's, without rein, horse and exercise. */
  poorHorse: 'a7d1c9f4-2e55-4b0b-8c33-61b0f9a5e203',
  /** Sent by Erik to Anna. */
  shared: 'a7d1c9f4-2e55-4b0b-8c33-61b0f9a5e204',
  /** Erik's, of a rider. */
  unsent: 'a7d1c9f4-2e55-4b0b-8c33-61b0f9a5e205',
} as const;

/** Erik's, to Anna unless another is named. */
export const invoiceIds = {
  draft: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a01',
  cancelledDraft: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a02',
  open: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a03',
  overdue: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a04',
  paid: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a05',
  /** Paid, for three lessons. */
  collective: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a06',
  /** Paid. */
  products: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a07',
  /** Open, to the friend, who has no card. */
  withoutCard: 'f41c8a27-9b3e-4d15-a6c2-0e5d7b9f1a08',
} as const;

/** Anna's; the accepted one is her default. */
export const cardIds = { accepted: 'pm_accepted', secure: 'pm_secure', declined: 'pm_declined' } as const;
