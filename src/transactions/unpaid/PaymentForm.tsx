import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { useFreeBottom } from '@/components/hooks/useFreeBottom';
import { LabelText } from '@/components/inputs/LabelText';
import { type PaymentInvoice, PaymentStatus } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors, font } from '@/core/theme';
import { initializeStripe } from '@/payments/initializeStripe';
import { useAppSelector } from '@/state/hooks';
import { getUnpaidInvoicePaymentError, getUnpaidInvoicePaymentLoading } from '@/state/payments';
import { isTrainer as selectIsTrainer } from '@/state/profile';
import { BusyLayer } from '../BusyLayer';
import { ErrorLine } from '../ErrorLine';
import { MessageBlock } from '../invoice-view/Block';
import { FeeRow, NumberRow, Total } from '../invoice-view/figures';
import { InvoiceLines } from '../invoice-view/InvoiceLines';
import { invoiceStyles } from '../invoice-view/invoiceStyles';
import { dueDateText, isOverdue } from '../invoice-view/invoiceTexts';
import { CustomerBlock, TrainerBlock } from '../invoice-view/parties';
import { useFreshErrors } from '../useFreshErrors';
import { PayButton } from './PayButton';
import { TrainerActions } from './TrainerActions';

const CARD_ERRORS = ['RIDER_NO_STRIPE_ACCOUNT', 'NO_PAYMENT_METHODS', 'NO_DEFAULT_PAYMENT_METHOD'] as const;
const PAYABLE: PaymentStatus[] = [PaymentStatus.WAITING, PaymentStatus.FAILED, PaymentStatus.PROCESSING];

const explain = (error: string | null) => {
  const code = CARD_ERRORS.find((known) => known === error);
  return code ? t(`Invoice.${code}`) : error;
};

export const PaymentForm = ({ invoice }: { invoice: PaymentInvoice }) => {
  const isTrainer = useAppSelector(selectIsTrainer);
  const isBusy = useAppSelector(getUnpaidInvoicePaymentLoading);
  const error = useAppSelector(getUnpaidInvoicePaymentError);
  const page = useRef<ScrollView>(null);

  useFreshErrors();
  useEffect(() => {
    initializeStripe().catch(logUnhandled('PaymentForm'));
  }, []);
  // The buttons are at the page's end, and the refusal shows at its top.
  useEffect(() => {
    if (error && !isBusy) page.current?.scrollTo({ y: 0 });
  }, [error, isBusy]);

  return (
    <View style={styles.screen}>
      <ScrollView ref={page} contentContainerStyle={[styles.page, { paddingBottom: useFreeBottom() }]}>
        <ErrorLine error={explain(error)} />
        <Summary invoice={invoice} />
        <View style={invoiceStyles.box}>
          <FeeRow invoice={invoice} />
          <NumberRow invoice={invoice} />
          <InvoiceLines invoice={invoice} showsLineMessages />
          <CustomerBlock invoice={invoice} />
        </View>
        <View style={invoiceStyles.box}>
          <TrainerBlock invoice={invoice} />
          {invoice.activities.length === 1 && (
            <MessageBlock label="Invoice.INVOICE_MESSAGE" message={invoice.activities[0]?.message} />
          )}
        </View>
        <View style={styles.actions}>
          {isTrainer && <TrainerActions id={invoice.id} />}
          {!isTrainer && PAYABLE.includes(invoice.status) && <PayButton id={invoice.id} />}
        </View>
      </ScrollView>
      {isBusy && <BusyLayer />}
    </View>
  );
};

const Summary = ({ invoice }: { invoice: PaymentInvoice }) => (
  <View style={styles.summary}>
    <View style={styles.amount}>
      <LabelText text={t('Invoice.AMOUNT')} />
      <Total invoice={invoice} textAlign="left" />
      {invoice.status !== PaymentStatus.WAITING && <Text style={styles.status}>{invoice.status}</Text>}
    </View>
    <View style={styles.due}>
      <LabelText text={t('Invoice.DUE_DATE')} />
      <Text style={[styles.dueDate, isOverdue(invoice.dueDate) && styles.overdue]}>{dueDateText(invoice.dueDate)}</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.mintGreen },
  page: { gap: space.small },
  summary: { flexDirection: 'row', gap: space.medium, padding: space.large },
  amount: { flex: 1, alignItems: 'flex-start', gap: 2 },
  status: {
    ...text.caption,
    marginTop: space.xSmall,
    paddingHorizontal: space.small,
    paddingVertical: 2,
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.richBlack,
    fontFamily: font.BOLD,
    color: colors.white,
  },
  due: { alignItems: 'flex-end', gap: space.small },
  dueDate: { ...text.subtitle, color: colors.slateGray },
  overdue: { color: colors.red },
  actions: { gap: space.medium, padding: space.large },
});
