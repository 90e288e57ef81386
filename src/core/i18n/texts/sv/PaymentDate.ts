/*
 * Swedish labels for choosing when a payment falls due.
 */
import type { PaymentDate as English } from '../en/PaymentDate';
import type { TextsLike } from '../types';

/**
 * IN_X_DAYS has a singular and a plural form: 1 gives "på 1 dag", 5 gives "på 5 dagar".
 */
export const PaymentDate: TextsLike<typeof English> = {
  WITHIN_7: 'Inom 7 dagar',
  WITHIN_14: 'Inom 14 dagar',
  WITHIN_30: 'Inom 30 dagar',
  PAYMENT_DUE: 'Förfallodatum',
  CUSTOM: 'Eget datum',
  SELECT_CUSTOM_DATE: 'Välj förfallodatum',
  IN_X_DAYS: { one: 'på 1 dag', other: 'på %{count} dagar' },
};
