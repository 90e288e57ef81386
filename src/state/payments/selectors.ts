import type { AppState } from '../types';

export const getTransactionsList = (state: AppState) => state.transactions.list.invoices;
export const getTransactionsListLoading = (state: AppState) => state.transactions.list.loading;
export const getTransactionsListError = (state: AppState) => state.transactions.list.error;
export const getTransactionsListContinuationToken = (state: AppState) => state.transactions.list.continuationToken;
export const getTransactionsListPreviousSearchParams = (state: AppState) => state.transactions.list.previousParams;

export const getUnpaidInvoicePaymentLoading = (state: AppState) => state.unpaidInvoice.loading;
export const getUnpaidInvoicePaymentError = (state: AppState) => state.unpaidInvoice.error;
