export { resetErrors } from '../resetErrors';
export {
  hideInvoiceCreatedPopup,
  loadCollectiveInvoiceSource,
  loadIndividualInvoiceSource,
  loadInvoice,
  productSearch,
  resetCollectiveInvoiceSource,
  resetIndividualInvoiceSource,
  resetInvoice,
  sendInvoice,
} from './invoice';
export { toMinorUnits } from './minorUnits';
export * from './selectors';
export { getPaymentInvoiceStatusText } from './statusText';
