import { PaymentStatus } from '@/core/api';
import { t } from '@/core/i18n';

export const getPaymentInvoiceStatusText = (status?: PaymentStatus | null): string => {
  if (status === PaymentStatus.FAILED) return t('Transactions.FAILED');
  return t(status === PaymentStatus.DONE ? 'Transactions.DONE' : 'Transactions.WAITING');
};
