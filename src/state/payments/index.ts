export { resetErrors } from '../resetErrors';
export { sendHistory } from './history';
export { loadPaymentMethods, makeCardDefault, makeNewCardDefault } from './payments';
export * from './selectors';
export {
  deleteDraft,
  loadTransactionsList,
  loadTransactionsListMore,
  refreshTransactionsList,
  reloadTransaction,
} from './transactions';
export { markAsPaid, reset, sendReminderToRider, triggerPayment } from './unpaidInvoice';
