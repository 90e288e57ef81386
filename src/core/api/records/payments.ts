export type PaymentMethod = {
  id: string;
  isDefault: boolean;
  card: { brand: string; expMonth: number; expYear: number; last4: string };
  billingDetails: { name: string };
};

/** What the payment provider's card setup sheet needs; never stored or shown. */
export type SetupIntentResponse = {
  customerId: string;
  setupIntentId: string;
  setupIntentClientSecret: string;
  customerEphemeralKeySecret: string;
};

export type PaymentMethodChoice = { setupIntentId: string } | { paymentMethodId: string };

export type PaymentIntentResponse = {
  client_secret?: string;
  /** "requires_action" asks for a further step such as 3-D Secure. */
  status: string;
};

export type BankAccount = {
  id: string;
  country: string;
  currency: string;
  last4: string;
  default_for_currency: boolean;
};

export type NewBankAccount = {
  external_account: { country: string; currency: string; account_number: string };
  default_for_currency: boolean;
};

export type BankAccountChanges = Pick<BankAccount, 'default_for_currency'>;

/** The trainer's connected account as the payment provider reports it. */
export type PaymentAccount = {
  requirements: { currently_due: string[] };
  external_accounts: { data: BankAccount[] };
};

export type BusinessType = 'individual' | 'company';

export type Payout = {
  id: string;
  /** "paid", "failed", or another value while it is under way. */
  status: string;
  amount: number;
  currency: string;
  /** Seconds since 1970. */
  arrival_date: number;
  failure_message?: string | null;
  dueDate?: string | null;
};

export type RequiredPaymentAction = {
  type: 'UNPAID_INVOICE' | 'PAST_DUE_REQUIREMENTS' | 'CURRENTLY_DUE_REQUIREMENTS' | 'EVENTUALLY_DUE_REQUIREMENTS';
  deadline?: string | null;
};
