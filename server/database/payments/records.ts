export type InvoiceStatus = 'Done' | 'Waiting' | 'Processing' | 'Failed' | 'Draft';

/** Amounts are in minor units with VAT included. */
export interface LessonLine {
  bookingId: string;
  amount: number;
  vat: number;
}

export interface Invoice {
  id: string;
  trainerId: string;
  riderId: string;
  status: InvoiceStatus;
  lessons: LessonLine[];
}

export interface Card {
  id: string;
  riderId: string;
}

export interface PaymentRecords {
  invoices: Invoice[];
  cards: Card[];
}
