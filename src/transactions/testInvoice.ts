import type { InvoiceActivityLine, PaymentInvoice } from '@/core/api';

export const lesson = (changes: Partial<InvoiceActivityLine> = {}): InvoiceActivityLine => ({
  type: 'training',
  isGroupTraining: false,
  duration: 45,
  amount: 45000,
  vat: 25,
  date: '2024-05-05T12:00:00Z',
  ...changes,
});

export const invoice = (changes: Partial<PaymentInvoice> = {}): PaymentInvoice => ({
  id: 'i1',
  status: 'Waiting',
  amount: 45000,
  currency: 'SEK',
  invoiceNumber: 1042,
  createdAt: '2024-05-05T12:03:00Z',
  dueDate: '2024-05-12',
  transactionFee: 0.025,
  activities: [lesson()],
  products: [],
  trainer: { name: 'Ann' },
  rider: { name: 'Eva' },
  ...changes,
});
