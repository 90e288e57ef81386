import { getJson, post, postJson, put, remove } from '../client';
import { path } from '../query';
import type {
  BankAccountChanges,
  BusinessType,
  NewBankAccount,
  PaymentAccount,
  PaymentIntentResponse,
  PaymentMethod,
  PaymentMethodChoice,
  Payout,
  RequiredPaymentAction,
  SetupIntentResponse,
} from '../records';

export const getPaymentMethods = () => getJson<PaymentMethod[]>('/Paymentmethod');

export const postSetupPaymentMethod = () => postJson<SetupIntentResponse>('/Paymentmethod/setup');

export const postSetDefaultPaymentMethod = (choice: PaymentMethodChoice) =>
  post('/Paymentmethod/default', undefined, undefined, choice);

export const getStripePublishableKey = () => getJson<{ publishableKey: string }>('/Payment/publishableKey');

export const triggerInvoicePayment = (invoiceId: string) =>
  post<PaymentIntentResponse>(path`/PaymentInvoice/${invoiceId}/create_intent?confirmedBySdk=true`);

export const confirmPaymentIntent = (paymentIntentId: string) => post(path`/PaymentIntent/${paymentIntentId}/confirm`);

/** Fails with status 404 when the trainer has no account. */
export const getPaymentsAccount = () => getJson<PaymentAccount>('/Account');

/** The server expects the text "undefined" for an account that exists already. */
export const configureAccount = (businessType?: BusinessType) =>
  post<{ url: string }>(path`/Account/configure/${businessType ?? 'undefined'}`);

export const getRequiredPaymentActions = () =>
  getJson<{ requiredActions: RequiredPaymentAction[] }>('/Payment/required_actions');

/** The body is one JSON text, not a record. */
export const requestKYCHelp = (contact?: string) => postJson('/payment/kyc_help', JSON.stringify(contact));

export const postBankAccount = (bankAccount: NewBankAccount) => post('/Bankaccount', bankAccount);

export const updateBank = (bankAccountId: string, changes: BankAccountChanges) =>
  put(path`/Bankaccount/${bankAccountId}`, changes);

export const deleteBank = (bankAccountId: string) => remove(path`/Bankaccount/${bankAccountId}`);

export const getAccountPayouts = () => getJson<Payout[]>('/Payout');

export const postPayoutEmail = (payoutId: string) => post(path`/Payout/${payoutId}/send_mail`);
