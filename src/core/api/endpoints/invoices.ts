import { getJson, post, remove } from '../client';
import { path } from '../query';
import type {
  CollectiveInvoiceSource,
  IndividualInvoiceSource,
  InvoiceListEntry,
  InvoiceListPage,
  InvoiceListSearch,
  InvoiceRequest,
  PaymentHistoryRequest,
  PaymentInvoice,
  ProductSuggestion,
} from '../records';

export const getTransactionsList = ({ filter, sortOrder, riderId, continuationToken }: InvoiceListSearch) =>
  getJson<InvoiceListPage>('/PaymentInvoiceV2/list', { filter, sort: sortOrder, riderId, ct: continuationToken });

export const getInvoiceById = (invoiceId: string) =>
  getJson<{ invoice: PaymentInvoice }>(path`/PaymentInvoiceV2/${invoiceId}`);

/** Answered once the payment has an outcome. */
export const getLongPollPayment = (invoiceId: string) =>
  getJson<InvoiceListEntry>(path`/PaymentInvoiceV2/list/${invoiceId}/longPollPayment`);

export const postHistoryRequest = (request: PaymentHistoryRequest) => post('/PaymentHistory', request);

export const getIndividualInvoiceSource = ({ invoiceId, activityId }: { invoiceId?: string; activityId?: string }) =>
  getJson<IndividualInvoiceSource>('/PaymentInvoiceV2/individual', { invoiceId, activityId });

export const getCollectiveInvoicesSource = (riderId: string) =>
  getJson<CollectiveInvoiceSource>(path`/PaymentInvoiceV2/collective/${riderId}`);

export const getProductSearch = (trainerId: string, searchText: string) =>
  getJson<ProductSuggestion[]>(path`/product/product-search/${trainerId}/${searchText}`);

export const postInvoice = (invoice: InvoiceRequest) => post('/PaymentInvoiceV2', invoice);

export const markInvoiceAsPaid = (invoiceId: string) => post(path`/PaymentInvoiceV2/${invoiceId}/mark_as_paid`);

export const resetInvoice = (invoiceId: string) => post(path`/PaymentInvoiceV2/${invoiceId}/reset`);

export const sendReminder = (invoiceId: string) => post(path`/PaymentInvoice/notifications/sendReminder/${invoiceId}`);

export const removeDraft = (invoiceId: string) => remove(path`/PaymentInvoiceV2/${invoiceId}`);
