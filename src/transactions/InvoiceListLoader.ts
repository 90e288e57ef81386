import { failureStatus, type InvoiceListSearch } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { logInfo, logUnhandled } from '@/core/log';
import { getStore } from '@/state/getStore';
import {
  getTransactionsListContinuationToken,
  getTransactionsListLoading,
  getTransactionsListPreviousSearchParams,
  loadTransactionsList,
  loadTransactionsListMore,
  refreshTransactionsList,
} from '@/state/payments';

type Search = Omit<InvoiceListSearch, 'continuationToken'>;

/** The last first page that was asked for while another request ran. */
let waiting: { search: Search; isSamePerson: () => boolean } | undefined;

const waitingSearch = () => (waiting?.isSamePerson() ? waiting.search : undefined);

const goOnAfter = (request: Promise<unknown>) => {
  request
    .catch((error) => logInfo('InvoiceList', 'Invoices did not load', { error }))
    .finally(() => {
      const search = waitingSearch();
      if (search) loadInvoices(search);
    });
};

const loadInvoices = (search: Search) => {
  const { dispatch, getState } = getStore();
  if (getTransactionsListLoading(getState())) {
    waiting = { search, isSamePerson: TokenStore.rememberSignIn() };
    return;
  }
  waiting = undefined;
  goOnAfter(dispatch(loadTransactionsList(search)));
};

const loadInvoicesNext = () => {
  const { dispatch, getState } = getStore();
  const state = getState();
  const continuationToken = getTransactionsListContinuationToken(state);
  if (getTransactionsListLoading(state) || !continuationToken) return;
  goOnAfter(
    dispatch(loadTransactionsListMore({ ...getTransactionsListPreviousSearchParams(state), continuationToken })),
  );
};

/** What the list shows, or will show as soon as the running request has ended. */
const getLatestSearch = () => waitingSearch() ?? getTransactionsListPreviousSearchParams(getStore().getState());

const reloadInvoices = () => loadInvoices(getLatestSearch());

/** Brings in what others have written or paid since, with the rows in sight meanwhile. */
const refreshInvoices = () => {
  getStore().dispatch(refreshTransactionsList()).catch(logUnhandled('InvoiceList'));
};

/** An invoice that was opened from the list may have been sent, deleted or reset on another phone. */
const reloadIfGone = (error: unknown) => {
  if (failureStatus(error) === 404) reloadInvoices();
};

/** Loads the app's one invoice list, one request at a time. */
export const InvoiceListLoader = {
  loadInvoices,
  loadInvoicesNext,
  reloadInvoices,
  refreshInvoices,
  reloadIfGone,
  getLatestSearch,
};
