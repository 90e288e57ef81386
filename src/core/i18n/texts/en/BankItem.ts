export const BankItem = {
  ACTIVE: 'Active',
  INACTIVE: 'Inactive',
  DEFAULT_CARD_TEXT: 'Payout account',
};
