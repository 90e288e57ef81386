import { createReducer } from '@reduxjs/toolkit';
import { type BusinessType, failureStatus, getPaymentsAccount, type PaymentAccount, requestKYCHelp } from '@/core/api';
import { t } from '@/core/i18n/first';
import { apiRequest, defineAction, defineRequest } from '@/core/store';
import { trackRequest } from '../trackRequest';
import type { AppState } from '../types';

type TrainerPayments = {
  loading: boolean;
  /** Null also for a trainer who has no account yet. */
  existingAccount: PaymentAccount | null;
  /** By the last load that has ended. */
  isAnswered: boolean;
  errorMessage: string | null;
};

const initialState: TrainerPayments = { loading: false, existingAccount: null, isAnswered: false, errorMessage: null };

export const fetchPaymentAccount = defineAction('FETCH_PAYMENTS_ACCOUNT');
export const goingToStripe = defineAction<{ businessType?: BusinessType }>('GO_TO_STRIPE');
const loadingAccount = defineRequest<PaymentAccount>(
  'GET_PAYMENTS_ACCOUNT',
  'GET_PAYMENTS_ACCOUNT_SUCCESS',
  'GET_PAYMENTS_ACCOUNT_ERROR',
).inPart('paymentAccount');

/** Opens the payment provider's pages. An account that exists already keeps its business type. */
export const gotoStripe = (businessType?: BusinessType) => goingToStripe({ businessType });
export const loadPaymentAccount = () => loadingAccount.send(getPaymentsAccount);
/** Leaves the account in sight until it is known what the provider has heard meanwhile. */
export const refreshPaymentAccount = () => loadingAccount.refresh(getPaymentsAccount);
export const sendKYCHelpRequest = (contact: string | undefined) =>
  apiRequest(['SEND_KYC_HELP_REQUEST'], () => requestKYCHelp(contact));

export const trainerPayments = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingAccount, {
    loading: 'loading',
    requested: (state) => {
      state.errorMessage = null;
    },
    succeeded: (state, { result }) => {
      state.existingAccount = result;
      state.isAnswered = true;
      state.errorMessage = null;
    },
    failed: (state, { error }) => {
      state.existingAccount = null;
      state.isAnswered = failureStatus(error) === 404;
      if (!state.isAnswered) state.errorMessage = t('General.SERVER_ERROR');
    },
  });
});

/** A bank account may still be missing: the payment screen lets the trainer add one. */
export const accountIsReady = (account: PaymentAccount | null) => {
  if (!account) return false;
  const due = account.requirements.currently_due;
  return due.length === 0 || (due.length === 1 && due[0] === 'external_account');
};

export const isTrainerCardRegistered = ({ existingAccount }: Pick<TrainerPayments, 'existingAccount'>) =>
  existingAccount !== null && accountIsReady(existingAccount) && existingAccount.external_accounts.data.length > 0;

/** Only what is known: not before the first answer, nor after a failed load. Nothing is loaded when the profile names no account. */
export const isPayoutSetupUnfinished = ({ trainerPayments }: AppState) => {
  const { isAnswered, loading, errorMessage } = trainerPayments;
  const isNeverAsked = !loading && errorMessage === null;
  return (isAnswered || isNeverAsked) && !isTrainerCardRegistered(trainerPayments);
};
