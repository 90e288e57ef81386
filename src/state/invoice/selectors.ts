import type { AppState } from '../types';

export const getInvoice = (state: AppState) => state.invoice.invoice.data;
export const getInvoiceLoading = (state: AppState) => state.invoice.invoice.loading;
export const getInvoiceError = (state: AppState) => state.invoice.invoice.error;
