import type { Openings } from './opening';

/** The rider's cards, or the trainer's bank accounts. */
export const paymentsPage: Openings = {
  Payments: { shows: /\*\*\*\* (4242|3003)/ },
};
