import { createReducer } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  getTransactionsList,
  type InvoiceListEntry,
  type InvoiceListPage,
  type InvoiceListSearch,
  removeDraft,
} from '@/core/api';
import { apiRequest, defineRequest } from '@/core/store';
import { loadingInvoice, reloadingEntry } from '../invoice/invoice';
import { trackPart } from '../trackPart';
import type { AppDispatch, AppState } from '../types';

type SearchParams = Omit<InvoiceListSearch, 'continuationToken'>;

type TransactionsList = {
  invoices: InvoiceListEntry[] | null;
  loading: boolean;
  error: boolean;
  continuationToken: string | null;
  /** What the first page was loaded with; further pages and reloads go on with it. */
  previousParams: SearchParams;
};

const emptyList: TransactionsList = {
  invoices: null,
  loading: false,
  error: false,
  continuationToken: null,
  previousParams: { filter: null, sortOrder: null, riderId: null },
};

type Transactions = {
  list: TransactionsList;
  /** Left out of each answer: the server may have given it before it deleted them. */
  deletedDrafts: string[];
};

const initialState: Transactions = { list: emptyList, deletedDrafts: [] };

const withoutDeleted = ({ invoices }: InvoiceListPage, { deletedDrafts }: Transactions) =>
  invoices.filter(({ id }) => !deletedDrafts.includes(id));

/** A new first page makes a further page of the former list pointless. */
const ONE_LIST = 'transactions';

const loadingList = defineRequest<InvoiceListPage, { searchParams: SearchParams }>(
  'LOAD_TRANSACTIONS_LIST',
  'LOAD_TRANSACTIONS_LIST_SUCCESS',
  'LOAD_TRANSACTIONS_LIST_ERROR',
).inPart(ONE_LIST);
const loadingMore = defineRequest<InvoiceListPage>(
  'LOAD_TRANSACTIONS_LIST_MORE',
  'LOAD_TRANSACTIONS_LIST_MORE_SUCCESS',
  'LOAD_TRANSACTIONS_LIST_MORE_ERROR',
).inPart(ONE_LIST);
const deletingDraft = defineRequest<ApiResponse, { invoiceId: string }>(
  'DELETE_DRAFT',
  'DELETE_DRAFT_SUCCESS',
  'DELETE_DRAFT_ERROR',
);

export const loadTransactionsList = ({ filter, sortOrder, riderId }: SearchParams) => {
  const searchParams = { filter, sortOrder, riderId };
  return loadingList.send(() => getTransactionsList(searchParams), { searchParams });
};
export const loadTransactionsListMore = (search: InvoiceListSearch) =>
  loadingMore.send(() => getTransactionsList(search));
const getAtLeast = async (count: number, search: InvoiceListSearch): Promise<InvoiceListPage> => {
  const { invoices, continuationToken } = await getTransactionsList(search);
  if (!continuationToken || invoices.length >= count) return { invoices, continuationToken };
  const further = await getAtLeast(count - invoices.length, { ...search, continuationToken });
  return { ...further, invoices: [...invoices, ...further.invoices] };
};

/** Brings in what is new, as far as the list was loaded. Its rows stay in sight meanwhile. */
export const refreshTransactionsList =
  () =>
  async (dispatch: AppDispatch, getState: () => AppState): Promise<void> => {
    const { list } = getState().transactions;
    const { invoices, loading, previousParams: searchParams } = list;
    if (!invoices || loading) return;
    const result = await dispatch(apiRequest([], () => getAtLeast(invoices.length, searchParams)));
    // A payment, a deletion or a load that came meanwhile is newer than this answer.
    if (getState().transactions.list === list) dispatch(loadingList.succeeded({ searchParams, result }));
  };
export const deleteDraft = (invoiceId: string) => deletingDraft.send(() => removeDraft(invoiceId), { invoiceId });
export const reloadTransaction = (invoiceId: string, transaction: InvoiceListEntry) =>
  reloadingEntry({ invoiceId, transaction });

export const transactions = createReducer(initialState, (builder) => {
  builder
    .addCase(loadingList.requested, (state, { searchParams }) => {
      state.list = { ...emptyList, loading: true, previousParams: searchParams };
    })
    .addCase(loadingList.succeeded, (state, { result }) => {
      const { list } = state;
      list.loading = false;
      list.error = false;
      list.invoices = withoutDeleted(result, state);
      list.continuationToken = result.continuationToken ?? null;
    })
    .addCase(loadingList.failed, ({ list }) => {
      list.loading = false;
      list.error = true;
    });
  trackPart(builder, loadingMore, ({ list }) => list, {
    succeeded: (list, { result }, state) => {
      list.invoices?.push(...withoutDeleted(result, state));
      list.continuationToken = result.continuationToken ?? null;
    },
  });
  builder
    .addCase(reloadingEntry, ({ list }, { invoiceId, transaction }) => {
      const index = list.invoices?.findIndex(({ id }) => id === invoiceId) ?? -1;
      if (list.invoices && index >= 0) list.invoices[index] = transaction;
    })
    // Paid since the list was loaded, the opened invoice would be "Waiting" again on return.
    .addCase(loadingInvoice.succeeded, ({ list }, { result: { invoice } }) => {
      const entry = list.invoices?.find(({ id }) => id === invoice.id);
      if (entry) entry.paymentStatus = invoice.status;
    })
    .addCase(deletingDraft.requested, ({ list, deletedDrafts }, { invoiceId }) => {
      deletedDrafts.push(invoiceId);
      if (list.invoices) list.invoices = list.invoices.filter(({ id }) => id !== invoiceId);
    })
    .addCase(deletingDraft.failed, (state, { invoiceId }) => {
      state.deletedDrafts = state.deletedDrafts.filter((id) => id !== invoiceId);
      state.list.error = true;
    });
});
