import type { ActivityRecord, ActivityStatus, ActivityType } from './activities';

export const PaymentStatus = {
  DONE: 'Done',
  WAITING: 'Waiting',
  PROCESSING: 'Processing',
  FAILED: 'Failed',
  DRAFT: 'Draft',
} as const;
export type PaymentStatus = (typeof PaymentStatus)[keyof typeof PaymentStatus];

/** How a paid invoice was settled. */
export const PaymentType = { UNKNOWN: 'Unknown', STRIPE: 'Stripe', CASH: 'Cash' } as const;
export type PaymentType = (typeof PaymentType)[keyof typeof PaymentType];

export const InvoiceFilter = {
  ALL: 'All',
  PAID_AND_NOT_PAID: 'PaidAndNotPaid',
  PAID: 'Paid',
  NOT_PAID: 'NotPaid',
  DRAFT: 'Draft',
} as const;
export type InvoiceFilter = (typeof InvoiceFilter)[keyof typeof InvoiceFilter];

export const SortOrder = { DATE_ASC: 'DateAsc', DATE_DESC: 'DateDesc' } as const;
export type SortOrder = (typeof SortOrder)[keyof typeof SortOrder];

/** One row of the invoice list; amounts are in minor currency units everywhere. */
export type InvoiceListEntry = {
  id: string;
  paymentStatus: PaymentStatus;
  paymentType: PaymentType;
  amount: number;
  currency: string;
  date: string;
  dueDate: string;
  riderName: string;
  trainerName: string;
  productsCount: number;
  activitiesCount: number;
  /** Type and status of the activity when the invoice covers exactly one. */
  activityType?: ActivityType;
  activityStatus?: ActivityStatus;
};

export type InvoiceListSearch = {
  filter?: InvoiceFilter | null;
  sortOrder?: SortOrder | null;
  riderId?: string | null;
  continuationToken?: string | null;
};

export type InvoiceListPage = { invoices: InvoiceListEntry[]; continuationToken?: string | null };

export type InvoiceActivityLine = {
  type: ActivityType;
  isGroupTraining: boolean;
  duration: number;
  amount: number;
  vat?: number;
  date: string;
  location?: string;
  message?: string;
};

export type InvoiceProductLine = {
  productName: string;
  amount: number;
  vat?: number;
  count: number;
  message?: string;
};

export type InvoiceParty = {
  name?: string;
  organizationNumber?: string;
  companyName?: string;
  address?: string;
  zipCode?: string;
  city?: string;
  country?: string;
  email?: string;
  phone?: string;
};

export type PaymentInvoice = {
  id: string;
  status: PaymentStatus;
  amount: number;
  currency: string;
  invoiceNumber: number | string;
  createdAt: string;
  dueDate: string;
  paymentDate?: string;
  /** A fraction of the amount: 0.03 is 3 %. */
  transactionFee: number;
  message?: string;
  activities: InvoiceActivityLine[];
  products: InvoiceProductLine[];
  trainer: InvoiceParty;
  rider: InvoiceParty;
};

export type InvoiceRider = { id: string; name: string; phone?: string; email?: string };

export type IndividualInvoiceSource = {
  activity: ActivityRecord;
  rider: InvoiceRider;
  isCollectiveInvoicePossible: boolean;
};

export type CollectiveInvoiceSource = { activities: ActivityRecord[]; rider: InvoiceRider };

/** A product that the trainer invoiced before. */
export type ProductSuggestion = { productName: string; amount: number; vat: number };

export type InvoiceTrainingRequest = {
  activityId: string;
  activityType: ActivityType;
  amount: number;
  feedback?: string | null;
  message?: string | null;
  vat: number;
};

/** `vat` and `count` travel as typed. */
export type InvoiceProductRequest = {
  id: number;
  productName: string;
  vat: string;
  amount: number;
  count: string;
  productType: 'product';
  message?: string | null;
};

type InvoiceRequestBase = {
  currency: string;
  /** Days until payment is due. */
  dueIn: number;
  riderId: string;
  /** False: the rider isn't asked to pay and the activity counts as paid. */
  debitable: boolean;
};

export type InvoiceRequest =
  | (InvoiceRequestBase & { amount: number; trainings: InvoiceTrainingRequest[] })
  | (InvoiceRequestBase & { amount: string; products: InvoiceProductRequest[] });

export type PaymentHistoryRequest = {
  email: string;
  /** Of a period picked by hand, a bound may be missing or empty. */
  start?: string;
  end?: string;
  /** 0 PDF, 1 journal. */
  paymentHistoryType: 0 | 1;
  exportSource: 'invoices' | 'payouts';
  specificUserId?: string;
};
