/*
 * Swedish labels for a payout account; Aktivt and Inaktivt are neuter to agree with "konto".
 */
import type { BankItem as English } from '../en/BankItem';
import type { TextsLike } from '../types';

export const BankItem: TextsLike<typeof English> = {
  ACTIVE: 'Aktivt',
  INACTIVE: 'Inaktivt',
  DEFAULT_CARD_TEXT: 'Utbetalningskonto',
};
