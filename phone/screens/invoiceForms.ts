import { invoiceIds, riderId } from '../../server/database/seedIds';
import type { Openings } from './opening';

export const invoiceForms: Openings = {
  ActivityInvoice: { params: { id: invoiceIds.draft }, shows: 'Trigger payment' },
  CollectiveInvoices: { params: { riderId }, shows: 'More info' },
  ProductInvoice: { shows: 'Add a customer' },
};
