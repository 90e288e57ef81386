import { useNavigation } from '@react-navigation/native';
import { useCallback, useLayoutEffect, useRef } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native';
import { Touchable } from '@/components/buttons';
import { CardComponent } from '@/components/cards';
import { space } from '@/components/design';
import { useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { Header } from '@/components/header';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { loadPaymentMethods, makeCardDefault } from '@/state/payments';
import { AreaFailure, AreaLoading, AreaMessage, PaymentsPage } from '../PaymentsPage';
import { AddRiderPaymentMethodButton } from './AddRiderPaymentMethodButton';

const TAG = 'RiderPayments';

export const RiderPayments = () => (
  <PaymentsPage
    areaHeight={200}
    header={
      <Header title={t('Profile.PAYMENTS')} backArrow>
        <AddRiderPaymentMethodButton />
      </Header>
    }
  >
    <Cards />
  </PaymentsPage>
);

/** Leaves room for the edge of the next card. */
const CARD_MARGINS = 44;

const Cards = () => {
  const dispatch = useAppDispatch();
  const { withAnotherTry } = useAnotherTry('command', useNavigation().isFocused);
  const { paymentMethods, loading, error } = useAppSelector((state) => state.payments);
  const { width } = useWindowDimensions();

  const load = useCallback(() => {
    dispatch(loadPaymentMethods()).catch(logUnhandled(TAG));
  }, [dispatch]);
  // Before the first paint, which would say that there are no cards.
  useLayoutEffect(load, [load]);
  const chosenId = useRef<string>(undefined);
  const choose = async (id: string) => {
    chosenId.current = id;
    try {
      await dispatch(makeCardDefault(id));
    } catch (failure) {
      // Offered again, a choice that another one has replaced would become the card that is charged.
      if (chosenId.current === id) throw failure;
    }
  };
  const onMakeCardDefault = (id: string) => {
    withAnotherTry(
      () => choose(id),
      () => t('Payments.CARD_NOT_CHANGED'),
    ).catch(logUnhandled(TAG));
  };

  if (loading) return <AreaLoading />;
  if (error) return <AreaFailure message={t('General.SERVER_ERROR')} onTryAgain={load} />;
  if (paymentMethods.length === 0) return <AreaMessage message={t('Payments.EMPTY')} />;
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} role="radiogroup" contentContainerStyle={styles.row}>
      {paymentMethods.map((method) => (
        <Touchable
          key={method.id}
          accessibilityRole="radio"
          accessibilityLabel={`${method.card.brand} ${method.card.last4}, ${t('Card.EXPIRES')} ${method.card.expMonth}/${method.card.expYear}`}
          aria-checked={method.isDefault}
          activeOpacity={method.isDefault ? 1 : 0.8}
          onPress={() => method.isDefault || onMakeCardDefault(method.id)}
          style={{ maxWidth: width - CARD_MARGINS }}
        >
          <CardComponent cardObject={method} currentDate={new Date()} />
        </Touchable>
      ))}
    </ScrollView>
  );
};

const styles = StyleSheet.create({
  row: { alignItems: 'center', gap: space.medium, paddingHorizontal: space.large, paddingTop: space.large },
});
