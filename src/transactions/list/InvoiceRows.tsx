import { useNavigation } from '@react-navigation/native';
import { ScrollView, StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { promiseDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useOneAtATime } from '@/components/hooks';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { LoadBanner, LoadingScreen } from '@/components/screen-states';
import { type InvoiceListEntry, PaymentStatus } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import {
  deleteDraft,
  getTransactionsList,
  getTransactionsListError,
  getTransactionsListLoading,
} from '@/state/payments';
import { InvoiceListLoader } from '../InvoiceListLoader';
import { DeleteDraftModal } from './DeleteDraftModal';
import { ListErrorBanner } from './ListErrorBanner';
import { TransactionItem } from './TransactionItem';

const TAG = 'InvoiceList';

const handleSelectInvoice = ({ id, paymentStatus }: InvoiceListEntry) => {
  if (paymentStatus === PaymentStatus.DRAFT) NavigationService.navigate('ActivityInvoice', { id });
  else NavigationService.navigate(paymentStatus === PaymentStatus.DONE ? 'Receipt' : 'UnpaidInvoice', { id });
};

export const InvoiceRows = ({ isTrainer }: { isTrainer: boolean }) => {
  const invoices = useAppSelector(getTransactionsList);
  const isLoading = useAppSelector(getTransactionsListLoading);
  const hasFailed = useAppSelector(getTransactionsListError) && !isLoading;
  const dispatch = useAppDispatch();
  const { withAnotherTry } = useAnotherTry('command', useNavigation().isFocused);
  const ask = useOneAtATime(TAG);

  const handleDeleteDraft = async (id: string) => {
    const answer = await ask(() => promiseDialog(DeleteDraftModal));
    if (answer === DeleteDraftModal.Result.CONFIRM) await withAnotherTry(() => dispatch(deleteDraft(id)));
  };

  if (!invoices && isLoading) return <LoadingScreen size="large" />;
  return (
    <>
      {invoices?.length === 0 && (
        <ScrollView contentContainerStyle={styles.empty}>
          <Text style={styles.emptyText}>
            {t(isTrainer ? 'Transactions.NO_TRANSACTIONS_TRAINER' : 'Transactions.NO_TRANSACTIONS_RIDER')}
          </Text>
        </ScrollView>
      )}
      {invoices && invoices.length > 0 && (
        <>
          <RecyclingList
            data={invoices}
            keyExtractor={({ id }) => id}
            getItemType={({ paymentStatus }) => (paymentStatus === PaymentStatus.DRAFT ? 'draft' : 'sent')}
            renderItem={({ item }) => (
              <TransactionItem
                transaction={item}
                isTrainer={isTrainer}
                onSelect={() => handleSelectInvoice(item)}
                onDelete={() => handleDeleteDraft(item.id).catch(logUnhandled(TAG))}
              />
            )}
            onEndReached={InvoiceListLoader.loadInvoicesNext}
            onEndReachedThreshold={0.75}
            contentContainerStyle={hasFailed ? styles.aboveBanner : undefined}
          />
          {isLoading && <LoadBanner />}
        </>
      )}
      {hasFailed && <ListErrorBanner onTryAgain={InvoiceListLoader.reloadInvoices} />}
    </>
  );
};

const styles = StyleSheet.create({
  empty: { flexGrow: 1, justifyContent: 'center', padding: space.xLarge },
  emptyText: { ...text.body, color: colors.slateGray, textAlign: 'center' },
  aboveBanner: { paddingBottom: ListErrorBanner.HEIGHT },
});
