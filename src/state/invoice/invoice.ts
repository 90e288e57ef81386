import { createReducer } from '@reduxjs/toolkit';
import {
  type ActivityRecord,
  type ApiFailure,
  type ApiResponse,
  type CollectiveInvoiceSource,
  getCollectiveInvoicesSource,
  getIndividualInvoiceSource,
  getInvoiceById,
  getProductSearch,
  type IndividualInvoiceSource,
  type InvoiceListEntry,
  type InvoiceRequest,
  type InvoiceRider,
  type PaymentInvoice,
  type ProductSuggestion,
  postInvoice,
} from '@/core/api';
import { defineAction, defineRequest, defineReset } from '@/core/store';
import { errorText } from '../errorText';
import { resetErrors } from '../resetErrors';
import { trackPart } from '../trackPart';
import { trackRequest } from '../trackRequest';

type InvoiceState = {
  /** The invoice on view. */
  invoice: { data: PaymentInvoice | null; loading: boolean; error: boolean };
  individualInvoice: {
    activity: ActivityRecord | null;
    rider: InvoiceRider | null;
    isCollectiveInvoicePossible: boolean | null;
    loading: boolean;
    error: boolean;
  };
  collectiveInvoice: {
    activities: ActivityRecord[] | null;
    rider: InvoiceRider | null;
    loading: boolean;
    error: boolean;
  };
  /** A new invoice is being sent. */
  loading: boolean;
  invoiceCreated: boolean;
  /** The server's text after a failed send, the failure itself after a failed product search. */
  error: string | ApiFailure | null;
  /** Without `data` while a search runs. */
  productSearch: { data?: ProductSuggestion[] } | null;
};

const initialState: InvoiceState = {
  invoice: { data: null, loading: false, error: false },
  individualInvoice: { activity: null, rider: null, isCollectiveInvoicePossible: null, loading: false, error: false },
  collectiveInvoice: { activities: null, rider: null, loading: false, error: false },
  loading: false,
  invoiceCreated: false,
  error: null,
  productSearch: null,
};

const INVOICE = 'invoice';
const INDIVIDUAL = 'individualInvoice';
const COLLECTIVE = 'collectiveInvoice';

/** How a payment ended, as the invoice's row in the list. */
export const reloadingEntry = defineAction<{ invoiceId: string; transaction: InvoiceListEntry }>('RELOAD_TRANSACTION');
export const loadingInvoice = defineRequest<{ invoice: PaymentInvoice }>('LOAD_INVOICE').inPart(INVOICE);
const loadingIndividual = defineRequest<IndividualInvoiceSource>('LOAD_INDIVIDUAL_INVOICE_SOURCE').inPart(INDIVIDUAL);
const loadingCollective = defineRequest<CollectiveInvoiceSource>('LOAD_COLLECTIVE_INVOICE_SOURCE').inPart(COLLECTIVE);
const sending = defineRequest<ApiResponse>('SEND_INVOICE', 'SEND_INVOICE_SUCCESS', 'SEND_INVOICE_ERROR');
const searchingProducts = defineRequest<ProductSuggestion[]>(
  'PRODUCT_SEARCH',
  'PRODUCT_SEARCH_SUCCESS',
  'PRODUCT_SEARCH_ERROR',
).inPart('productSearch');

export const loadInvoice = (id: string) => loadingInvoice.send(() => getInvoiceById(id));
export const loadIndividualInvoiceSource = (source: { activityId?: string; invoiceId?: string }) =>
  loadingIndividual.send(() => getIndividualInvoiceSource(source));
export const loadCollectiveInvoiceSource = (riderId: string) =>
  loadingCollective.send(() => getCollectiveInvoicesSource(riderId));
export const sendInvoice = (invoice: InvoiceRequest) => sending.send(() => postInvoice(invoice));
export const productSearch = (trainerId: string, text: string) =>
  searchingProducts.send(() => getProductSearch(trainerId, text));

export const resetInvoice = defineReset('RESET_INVOICE', INVOICE);
export const resetIndividualInvoiceSource = defineReset('RESET_INDIVIDUAL_INVOICE_SOURCE', INDIVIDUAL);
export const resetCollectiveInvoiceSource = defineReset('RESET_COLLECTIVE_INVOICE_SOURCE', COLLECTIVE);
export const hideInvoiceCreatedPopup = defineAction('HIDE_INVOICE_CREATED_POPUP');

export const invoice = createReducer(initialState, (builder) => {
  trackPart(builder, loadingInvoice, (state) => state.invoice, {
    succeeded: (part, { result }) => {
      part.data = result.invoice;
    },
  });
  trackPart(builder, loadingIndividual, (state) => state.individualInvoice, {
    succeeded: (part, { result }) => {
      part.activity = result.activity;
      part.rider = result.rider;
      part.isCollectiveInvoicePossible = result.isCollectiveInvoicePossible;
    },
  });
  trackPart(builder, loadingCollective, (state) => state.collectiveInvoice, {
    succeeded: (part, { result }) => {
      part.activities = result.activities;
      part.rider = result.rider;
    },
  });
  trackRequest(builder, sending, {
    loading: 'loading',
    requested: (state) => {
      state.error = null;
      state.invoiceCreated = false;
    },
    succeeded: (state) => {
      state.error = null;
      state.invoiceCreated = true;
    },
    failed: (state, { error }) => {
      state.error = errorText(error);
    },
  });
  trackRequest(builder, searchingProducts, {
    requested: (state) => {
      state.productSearch = {};
    },
    succeeded: (state, { result }) => {
      state.productSearch = { data: result };
    },
    failed: (state, { error }) => {
      state.error = error;
    },
  });
  builder
    // Left open by a confirmation whose answer got lost, a paid invoice would offer to be paid again.
    .addCase(reloadingEntry, ({ invoice: { data } }, { invoiceId, transaction }) => {
      if (data?.id === invoiceId) data.status = transaction.paymentStatus;
    })
    .addCase(resetInvoice.type, (state) => {
      state.invoice = initialState.invoice;
    })
    .addCase(resetIndividualInvoiceSource.type, (state) => {
      state.individualInvoice = initialState.individualInvoice;
    })
    .addCase(resetCollectiveInvoiceSource.type, (state) => {
      state.collectiveInvoice = initialState.collectiveInvoice;
    })
    .addCase(hideInvoiceCreatedPopup, (state) => {
      state.invoiceCreated = false;
    })
    .addCase(resetErrors, (state) => {
      state.error = null;
    });
});
