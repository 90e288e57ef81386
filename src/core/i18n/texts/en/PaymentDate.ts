export const PaymentDate = {
  WITHIN_7: 'Within 7 days',
  WITHIN_14: 'Within 14 days',
  WITHIN_30: 'Within 30 days',
  PAYMENT_DUE: 'Payment due',
  CUSTOM: 'Custom',
  SELECT_CUSTOM_DATE: 'Select payment deadline',
  IN_X_DAYS: { one: 'in 1 day', other: 'in %{count} days' },
};
