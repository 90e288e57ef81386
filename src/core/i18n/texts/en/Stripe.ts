export const Stripe = {
  SELECT_COUNTRY: 'Select country',
  NO_ACCOUNTS: 'There are currently no accounts',
};
