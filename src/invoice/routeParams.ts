import type { FoundUser } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type InvoiceRouteParams = {
  ProductInvoice: Undescribed;
  RiderSearchList: { handleSelectedRider: (rider: FoundUser) => void };
  ActivityInvoice: Undescribed;
  CollectiveInvoices: Undescribed;
};
