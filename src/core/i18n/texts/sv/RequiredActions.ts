/*
 * Swedish notices for an unpaid invoice and for missing payout account details.
 */
import type { RequiredActions as English } from '../en/RequiredActions';
import type { TextsLike } from '../types';

/**
 * The three requirement texts differ in urgency: the account is already disabled, it stays enabled
 * if updated by %{date}, or the payout limit is getting close.
 */
export const RequiredActions: TextsLike<typeof English> = {
  UNPAID_INVOICE: 'Du har en obetald faktura.',
  PAST_DUE_REQUIREMENTS: 'Ditt utbetalningskonto är inaktiverat. Vänligen fyll i saknad information.',
  CURRENTLY_DUE_REQUIREMENTS:
    'Vänligen uppdatera information om utbetalningskonto fram till %{date} för att behålla det aktiverat.',
  EVENTUALLY_DUE_REQUIREMENTS:
    'Du når snart utbetalningsgränsen. Vänligen uppdatera information om utbetalningskontot.',
};
