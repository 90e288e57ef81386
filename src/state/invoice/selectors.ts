import type { AppState } from '../types';

export const getInvoice = (state: AppState) => state.invoice.invoice.data;
export const getInvoiceLoading = (state: AppState) => state.invoice.invoice.loading;
export const getInvoiceError = (state: AppState) => state.invoice.invoice.error;

export const getInvoiceCreateLoading = (state: AppState) => state.invoice.loading;
export const getInvoiceCreateError = (state: AppState) => state.invoice.error;
export const getShowInvoiceCreatedPopup = (state: AppState) => state.invoice.invoiceCreated;
export const getInvoiceProductsSearchResult = (state: AppState) => state.invoice.productSearch?.data;
