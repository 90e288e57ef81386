import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import type { ScreenProps } from '@/navigator/routeParams';
import { useInvoice } from '../invoice-view/useInvoice';
import { PaymentForm } from './PaymentForm';

export default function UnpaidInvoice({ route }: ScreenProps<'UnpaidInvoice'>) {
  const { invoice, hasFailed, retry } = useInvoice(route.params.id);
  if (hasFailed) return <ErrorScreen onTryAgain={retry} />;
  return invoice ? <PaymentForm invoice={invoice} /> : <LoadingScreen />;
}
