/*
 * Swedish texts for the list of payouts, its filters by outcome, its empty state, and the question
 * asked before details of a payout are emailed.
 */
import type { Payouts as English } from '../en/Payouts';
import type { TextsLike } from '../types';

/**
 * PAYOUT_DATE ends with a space so that a date can follow it directly.
 */
export const Payouts: TextsLike<typeof English> = {
  TITLE: 'Utbetalningar',
  PAYOUT_DATE: 'Utbetalningsdatum: ',
  ALL: 'Alla',
  SUCCESSFUL: 'Genomförda',
  UNSUCCESSFUL: 'Misslyckade',
  NO_PAYOUTS: 'Det finns inga utbetalningar kopplade till det här kontot.',
  MAIL_INSTRUCTIONS: 'Tryck på en utbetalning om du vill få mer information om den via e-post.',
  SEND_EMAIL_DESCRIPTION:
    'Mer information om utbetalningen skickas till din registrerade e-postadress, vill du fortsätta?',
  SEND_EMAIL_TITLE: 'Skicka e-post',
};
