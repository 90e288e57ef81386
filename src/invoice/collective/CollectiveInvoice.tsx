import { useCallback } from 'react';
import { View } from 'react-native';
import { Header } from '@/components/header';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch } from '@/state/hooks';
import { loadCollectiveInvoiceSource, resetCollectiveInvoiceSource } from '@/state/invoice';
import { formLook } from '../form/formLook';
import { useInvoiceSource } from '../form/useInvoiceSource';
import { CollectiveInvoiceForm } from './CollectiveInvoiceForm';

export default function CollectiveInvoice({ route }: ScreenProps<'CollectiveInvoices'>) {
  const { riderId } = route.params;
  const dispatch = useAppDispatch();
  const { source, hasFailed, reload } = useInvoiceSource(
    useCallback(() => dispatch(loadCollectiveInvoiceSource(riderId)), [dispatch, riderId]),
    useCallback(() => dispatch(resetCollectiveInvoiceSource()), [dispatch]),
  );
  if (hasFailed) return <ErrorScreen showHeader onTryAgain={reload} />;
  if (source) return <CollectiveInvoiceForm source={source} />;
  return (
    <View style={formLook.screen}>
      <Header title={t('Invoice.INVOICE')} backArrow />
      <LoadingScreen />
    </View>
  );
}
