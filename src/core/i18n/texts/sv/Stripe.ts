/*
 * Swedish texts for choosing a country and for an empty account list.
 */
import type { Stripe as English } from '../en/Stripe';
import type { TextsLike } from '../types';

export const Stripe: TextsLike<typeof English> = {
  SELECT_COUNTRY: 'Välj land',
  NO_ACCOUNTS: 'Det finns inga konton just nu',
};
