import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { ActionDialog } from '@/components/dialogs';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { Header } from '@/components/header';
import { useOneAtATime } from '@/components/hooks';
import { SyncSafeAreaView } from '@/components/layout';
import { RecyclingList } from '@/components/lists/RecyclingList';
import { LoadFailure } from '@/components/screen-states';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getPayouts, sendEmail } from '@/state/payout-account';
import { ErrorLine } from '@/transactions/ErrorLine';
import { type FilterTab, FilterTabs } from '@/transactions/FilterTabs';
import { useFreshErrors } from '@/transactions/useFreshErrors';
import { PayoutRow } from './PayoutRow';

const TAG = 'Payouts';

type Filter = 'all' | 'successful' | 'unsuccessful';

const TABS: FilterTab<Filter>[] = [
  { value: 'all', title: 'Payouts.ALL' },
  { value: 'successful', title: 'Payouts.SUCCESSFUL' },
  { value: 'unsuccessful', title: 'Payouts.UNSUCCESSFUL' },
];

const passes = (filter: Filter, status: string) =>
  filter === 'all' || (status === 'paid') === (filter === 'successful');

export default function Payouts() {
  const { payouts, loading, error } = useAppSelector((state) => state.payoutsActions);
  const [filter, setFilter] = useState<Filter>('all');
  const [tappedId, setTappedId] = useState<string>();
  const dispatch = useAppDispatch();
  const { withAnotherTry } = useAnotherTry('command', useNavigation().isFocused);
  const run = useOneAtATime(TAG);

  useFreshErrors();
  const load = useCallback(() => {
    dispatch(getPayouts()).catch(logUnhandled(TAG));
  }, [dispatch]);
  useEffect(load, [load]);

  const askForEmail = (id: string) => {
    setTappedId(undefined);
    return run(() => withAnotherTry(() => dispatch(sendEmail(id))));
  };

  return (
    <View style={styles.screen}>
      <Header title={t('Payouts.TITLE')} backArrow backText={t('Profile.PAYMENTS')} />
      <FilterTabs tabs={TABS} selected={filter} onSelect={setFilter} style={styles.filter} />
      {error && !payouts ? <LoadFailure onTryAgain={load} /> : <ErrorLine error={error} />}
      {!loading && payouts?.length === 0 && <Text style={styles.empty}>{t('Payouts.NO_PAYOUTS')}</Text>}
      {payouts && payouts.length > 0 && (
        <>
          <RecyclingList
            key={filter}
            data={payouts.filter(({ status }) => passes(filter, status))}
            keyExtractor={({ id }) => id}
            renderItem={({ item }) => <PayoutRow payout={item} onPress={() => setTappedId(item.id)} />}
          />
          <SyncSafeAreaView edges={['bottom']} style={styles.band}>
            <Text style={styles.instructions}>{t('Payouts.MAIL_INSTRUCTIONS')}</Text>
          </SyncSafeAreaView>
        </>
      )}
      {tappedId !== undefined && (
        <ActionDialog
          title={t('Payouts.SEND_EMAIL_TITLE')}
          content={t('Payouts.SEND_EMAIL_DESCRIPTION')}
          okText={t('General.OK')}
          onOk={() => askForEmail(tappedId)}
          onCancel={() => setTappedId(undefined)}
        />
      )}
      {loading && (
        <View style={styles.veil}>
          <ActivityIndicator size="large" color={colors.deepGreen} accessibilityLabel={t('General.LOADING')} />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  filter: { paddingTop: space.small, paddingBottom: space.large, backgroundColor: colors.deepGreen },
  empty: { ...text.body, padding: space.xxLarge, color: colors.slateGray, textAlign: 'center' },
  band: { backgroundColor: colors.mintGreen },
  instructions: { ...text.label, padding: space.large, textAlign: 'center' },
  veil: { ...StyleSheet.absoluteFill, paddingTop: 200, backgroundColor: 'rgba(0, 0, 0, 0.1)' },
});
