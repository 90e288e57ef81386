import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { settings } from '@/core/settings';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';
import type { HeaderOptions } from '../routes/route';
import { withHeader } from './withHeader';

export const streamingQualityNavigationOptions = withHeader('Streaming.STREAMING_QUALITY_HEADER');

export const unpaidInvoiceNavigationOptions = withHeader('General.INVOICE', 'General.PAYMENT');

/** The insurance partner's expert invoices customers, who needn't be riders. */
export const riderSearchListNavigationOptions: HeaderOptions = () => {
  const isInsuranceExpert = getUserId(getStore().getState()) === settings.insuranceTrainerId;
  const title = isInsuranceExpert ? 'Trainers.SEARCH_CUSTOMER' : 'Trainers.SEARCH_RIDER';
  return { headerShown: true, header: () => <Header title={t(title)} backArrow /> };
};
