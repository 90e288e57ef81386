export const AddBank = {
  EMPTY_COUNTRY: 'Country is required',
  EMPTY_CURRENCY: 'Currency is required',
  EMPTY_BANK_ACCOUNT: 'Bank account is required',
  BANK_DETAILS: 'Bank details',
  COUNTRY: 'Country',
  CURRENCY: 'Currency',
  BANK_ACCOUNT: 'Bank account',
  ACCOUNT_NUMBER: 'IBAN',
  GO_TO_STRIPE: 'GO TO STRIPE',
  ADDITIONAL_INFO_TEXT: 'Set up your Stripe account to be able to recieve payments via Tovanik.',
  EXTERNAL_LINK: 'External link',
  EXTERNAL_LINK_TEXT: 'This link leads to an external website. Do you want to proceed to Stripe?',
  PROCEED: 'PROCEED',
  EXTERNAL_LINK_EXPIRED:
    'Unfortunately, the external link has expired. You can return to Stripe by pressing the gears button on the Payments screen.',
  ACCOUNTS: 'ACCOUNTS',
  REMOVE_BANK: 'DELETE BANK',
  REMOVE_BANK_NOTICE: 'This will delete this bank, are you sure?',
  PREFERRED: 'Save as default for currency',
  CANNOT_EDIT_PREFERRED_ACCOUNT: 'You can not edit or delete a bank account that is preferred for a currency',
  ADD_ACCOUNT: 'Add account',
  ACCOUNT_REGISTRATION_NOT_COMPLETE:
    'You are not done with your payout account registration! \nGo to Payments to complete it.',
  GO_TO_PAYMENTS: 'Go to Payments',
  IBAN_EXPLANATION:
    'IBAN is your bank account number in the international format. It starts with two letters for the country, such as SE for Sweden. You find it in your online bank or on your account statement.',
};
