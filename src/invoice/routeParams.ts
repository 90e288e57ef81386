import type { FoundUser } from '@/core/api';

export type Customer = { riderId: string; riderName: string; riderPhone?: string | null; riderEmail?: string | null };

export type InvoiceRouteParams = {
  ProductInvoice: { rider?: Customer } | undefined;
  RiderSearchList: { handleSelectedRider: (rider: FoundUser) => void };
  /** `id` is that of a draft. */
  ActivityInvoice: { id: string; activityId?: undefined } | { activityId: string; id?: undefined };
  CollectiveInvoices: { riderId: string };
};
