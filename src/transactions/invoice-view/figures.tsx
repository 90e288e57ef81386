import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import type { PaymentInvoice } from '@/core/api';
import { formatAmount } from '@/core/format';
import { t } from '@/core/i18n';
import { useAppSelector } from '@/state/hooks';
import { isTrainer } from '@/state/profile';
import { Block } from './Block';
import { invoiceStyles } from './invoiceStyles';
import { createdText, feeTexts, vatSummary } from './invoiceTexts';

type Props = { invoice: PaymentInvoice };

export const Total = ({ invoice, textAlign }: Props & { textAlign: 'left' | 'right' }) => (
  <>
    <Text style={[invoiceStyles.total, { textAlign }]}>{formatAmount(invoice.amount, invoice.currency)}</Text>
    <Text style={[text.label, { textAlign }]}>{vatSummary(invoice).join('\n')}</Text>
  </>
);

/** Only the trainer pays the fee, and only the trainer sees it. */
export const FeeRow = ({ invoice }: Props) => {
  if (!useAppSelector(isTrainer)) return null;
  const { fee, vat } = feeTexts(invoice);
  return (
    <Block label="Invoice.TRANSACTION_FEE">
      <Text style={invoiceStyles.strong}>{fee}</Text>
      <Text style={invoiceStyles.plain}>{vat}</Text>
    </Block>
  );
};

export const NumberRow = ({ invoice: { invoiceNumber, createdAt } }: Props) => (
  <View style={styles.numberRow}>
    <Text style={invoiceStyles.strong}>{`INVO${invoiceNumber}`}</Text>
    <Text style={invoiceStyles.plain}>{`${t('Invoice.CREATED')}: ${createdText(createdAt)}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  numberRow: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: space.medium },
});
