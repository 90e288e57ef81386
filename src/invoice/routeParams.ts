import type { Undescribed } from '@/navigator/paramShapes';

export type InvoiceRouteParams = {
  ProductInvoice: Undescribed;
  RiderSearchList: Undescribed;
  ActivityInvoice: Undescribed;
  CollectiveInvoices: Undescribed;
};
