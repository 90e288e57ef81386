import { type InvoiceListEntry, PaymentStatus, PaymentType } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { getTrainingTypeNameOrRaw } from '@/state/activities';
import { isDueAhead, statusPictures } from '../statusPictures';

const { DONE, DRAFT, FAILED, WAITING } = PaymentStatus;

const isCalm = (status: PaymentStatus) => status === WAITING || status === DRAFT;

export const getImageBackground = (status: PaymentStatus) => {
  if (status === DONE) return colors.grassGreen;
  return isCalm(status) ? colors.lightPaleGray : colors.red;
};

export const getImageColor = (status: PaymentStatus) => (isCalm(status) ? colors.steelGray : colors.white);

export const getImage = ({ paymentStatus, dueDate }: InvoiceListEntry) => {
  if (paymentStatus === DONE) return statusPictures.paid;
  return paymentStatus === DRAFT || isDueAhead(dueDate) ? statusPictures.waiting : statusPictures.overdue;
};

export const getInvoiceTitle = ({ productsCount, activitiesCount, activityType }: InvoiceListEntry) => {
  if (productsCount > 0) return t('Invoice.PRODUCT_INVOICE');
  return activitiesCount === 1 ? getTrainingTypeNameOrRaw(activityType) : t('Invoice.COLLECTIVE_INVOICE');
};

export const getFlagBackground = (status: PaymentStatus) => {
  if (status === DONE) return colors.grassGreen;
  if (status === DRAFT) return colors.richBlack;
  return status === WAITING ? colors.softOrange : colors.red;
};

export const getFlagTitle = ({ paymentStatus, paymentType, activityStatus }: InvoiceListEntry) => {
  switch (paymentStatus) {
    case FAILED:
      return t('Transactions.FAILED');
    case DONE:
      return t(paymentType === PaymentType.CASH ? 'Transactions.MARKED_AS_PAID' : 'Transactions.DONE');
    case DRAFT:
      return t(activityStatus === 'cancelled' ? 'Transactions.CANCELLED' : 'Transactions.DRAFT');
    default:
      return t('Transactions.WAITING');
  }
};
