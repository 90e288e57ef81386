import type { BookingType } from '../bookings/records';

type InvoiceStatus = 'Done' | 'Waiting' | 'Processing' | 'Failed' | 'Draft';

/** The lesson as it was when the invoice was written. Amounts are in minor units with VAT included. */
export interface LessonLine {
  bookingId: string;
  type: BookingType;
  isGroupTraining: boolean;
  date: string;
  duration: number;
  location: string;
  amount: number;
  vat: number;
  message: string;
}

export interface ProductLine {
  productName: string;
  /** Of one item. */
  amount: number;
  count: number;
  vat: number;
  message: string;
}

/** As it stood when the invoice was written: an invoice outlasts a move, and the other's account. */
export interface InvoiceParty {
  name: string;
  organizationNumber: string;
  companyName: string;
  address: string;
  zipCode: string;
  city: string;
  country: string;
  email: string;
  phone: string;
}

export interface Invoice {
  id: string;
  /** Counted for each trainer; a draft has none. */
  number: number | null;
  trainerId: string;
  riderId: string;
  trainer: InvoiceParty;
  rider: InvoiceParty;
  status: InvoiceStatus;
  paymentType: 'Unknown' | 'Stripe' | 'Cash';
  amount: number;
  currency: string;
  transactionFee: number;
  createdAt: string;
  dueDate: string;
  paymentDate: string | null;
  /** A draft has exactly one. */
  lessons: LessonLine[];
  products: ProductLine[];
}

/** Nothing else of a card is kept. */
export interface Card {
  id: string;
  riderId: string;
  brand: string;
  last4: string;
  expMonth: number;
  expYear: number;
  isDefault: boolean;
}

/** One opening of the card sheet. */
interface CardSetup {
  id: string;
  riderId: string;
  secretHash: string;
  keyHash: string;
  cardId: string | null;
}

/** One try to pay an invoice. */
export interface Payment {
  id: string;
  invoiceId: string;
  last4: string;
  secretHash: string;
  status: 'RequiresAction' | 'RequiresConfirmation' | 'Succeeded' | 'RequiresPaymentMethod' | 'Canceled';
  failure: 'card_declined' | 'payment_intent_authentication_failure' | null;
}

export interface BankAccount {
  id: string;
  country: string;
  currency: string;
  last4: string;
  default_for_currency: boolean;
}

/** A trainer's account at the payment provider. */
export interface PaymentAccount {
  id: string;
  trainerId: string;
  businessType: 'individual' | 'company';
  createdAt: string;
  /** The provider's pages have been filled in. */
  isVerified: boolean;
  bankAccounts: BankAccount[];
}

export interface Payout {
  id: string;
  trainerId: string;
  status: 'paid' | 'failed' | 'in_transit';
  amount: number;
  currency: string;
  arrivesAt: string;
  failureMessage: string | null;
}

export interface PaymentRecords {
  invoices: Invoice[];
  cards: Card[];
  cardSetups: CardSetup[];
  payments: Payment[];
  paymentAccounts: PaymentAccount[];
  payouts: Payout[];
}
