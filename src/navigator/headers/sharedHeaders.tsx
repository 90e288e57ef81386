import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { settings } from '@/core/settings';
import { getStore } from '@/state/getStore';
import { getChatCompanion } from '@/state/inbox';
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

export const chatNavigationOptions: HeaderOptions<'Chat'> = ({ route }) => {
  const companion = getChatCompanion(route.params.chatID)(getStore().getState());
  return {
    headerShown: true,
    header: () => <Header title={companion?.name} backArrow backText={t('General.GO_BACK')} />,
  };
};
