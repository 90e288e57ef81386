import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { settings } from '@/core/settings';
import type { HeaderOptions } from '@/navigator/route';
import { withHeader } from '@/navigator/withHeader';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';

export const activityInvoiceNavigationOptions = withHeader('Invoice.INVOICE', 'General.END');

/** The insurance partner's expert invoices customers, who needn't be riders. */
export const riderSearchListNavigationOptions: HeaderOptions = () => {
  const isInsuranceExpert = getUserId(getStore().getState()) === settings.insuranceTrainerId;
  const title = isInsuranceExpert ? 'Trainers.SEARCH_CUSTOMER' : 'Trainers.SEARCH_RIDER';
  return { headerShown: true, header: () => <Header title={t(title)} backArrow /> };
};
