import { StyleSheet, Text, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import type { InvoiceProductLine, PaymentInvoice } from '@/core/api';
import { formatAmount } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { lessonHeading } from '../lessonHeading';
import { Block, MessageBlock } from './Block';
import { invoiceStyles } from './invoiceStyles';
import { lessonTime, lineVatText, showValue } from './invoiceTexts';

type Props = { invoice: PaymentInvoice; showsLineMessages?: boolean };

/** What is charged for: the products or, where there are none, the lessons. */
export const InvoiceLines = ({ invoice, showsLineMessages = false }: Props) => {
  const { products, activities, currency } = invoice;
  if (products.length === 0) {
    return (
      <Block label={activities.length > 1 ? 'Invoice.SESSIONS' : 'Invoice.SESSION'}>
        <TrainingsList invoice={invoice} showsLineMessages={showsLineMessages} />
      </Block>
    );
  }
  const information = products[0]?.message;
  return (
    <>
      <Block label="Invoice.PRODUCT">
        {numbered(products).map(({ line, number }) => (
          <ProductRow key={number} product={line} currency={currency} isFirst={number === 1} />
        ))}
      </Block>
      {information ? <MessageBlock label="Invoice.INVOICE_INFORMATION_LABEL" message={information} /> : null}
    </>
  );
};

/** Lines have no id, and those of a sent invoice never change their order. */
const numbered = <Line,>(lines: Line[]) => lines.map((line, index) => ({ line, number: index + 1 }));

const TrainingsList = ({ invoice: { activities, currency }, showsLineMessages }: Props) => {
  const isCollective = activities.length > 1;
  return numbered(activities).map(({ line, number }) => (
    <View key={number} style={number > 1 && styles.divided}>
      <Text style={invoiceStyles.strong}>{lessonHeading(line)}</Text>
      {isCollective && (
        <>
          <Text style={invoiceStyles.plain}>{`${t('Invoice.AMOUNT')}: ${formatAmount(line.amount, currency)}`}</Text>
          <Text style={invoiceStyles.plain}>{lineVatText(line, currency)}</Text>
        </>
      )}
      <Text style={invoiceStyles.plain}>{lessonTime(line)}</Text>
      {line.location ? <Text style={invoiceStyles.plain}>{line.location}</Text> : null}
      {showsLineMessages && isCollective && line.message ? <Text style={styles.message}>{line.message}</Text> : null}
    </View>
  ));
};

type ProductProps = { product: InvoiceProductLine; currency: string; isFirst: boolean };

const ProductRow = ({ product, currency, isFirst }: ProductProps) => (
  <View style={!isFirst && styles.divided}>
    <Text style={invoiceStyles.strong}>{showValue(product.productName)}</Text>
    <Text style={invoiceStyles.plain}>{formatAmount(product.amount, currency)}</Text>
    <Text style={invoiceStyles.plain}>{lineVatText(product, currency)}</Text>
    <Text style={invoiceStyles.plain}>{`${t('Invoice.COUNT')}: ${product.count}`}</Text>
  </View>
);

const styles = StyleSheet.create({
  divided: { marginTop: space.medium, paddingTop: space.medium, borderTopWidth: 1, borderTopColor: colors.silver },
  message: {
    ...text.label,
    marginTop: space.small,
    padding: space.small,
    overflow: 'hidden',
    borderRadius: radius.small,
    backgroundColor: colors.mintGreen,
  },
});
