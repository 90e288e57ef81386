import { useState } from 'react';
import { Animated, ScrollView, StyleSheet, Text, View } from 'react-native';
import { radius, space, text } from '@/components/design';
import { Header, handleStickyScroll, StickyStatusBarBackground } from '@/components/header';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import { ErrorScreen, LoadingScreen } from '@/components/screen-states';
import type { PaymentInvoice } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { Block, MessageBlock } from '../invoice-view/Block';
import { FeeRow, NumberRow, Total } from '../invoice-view/figures';
import { InvoiceLines } from '../invoice-view/InvoiceLines';
import { invoiceStyles } from '../invoice-view/invoiceStyles';
import { paidText } from '../invoice-view/invoiceTexts';
import { CustomerBlock, TrainerBlock } from '../invoice-view/parties';
import { useInvoice } from '../invoice-view/useInvoice';

export default function Receipt({ route }: ScreenProps<'Receipt'>) {
  const { invoice, hasFailed, retry } = useInvoice(route.params.id);
  const [offset] = useState(() => new Animated.Value(0));
  if (hasFailed) return <ErrorScreen showHeader onTryAgain={retry} />;
  if (!invoice) {
    return (
      <View style={styles.screen}>
        <ReceiptHeader />
        <LoadingScreen />
      </View>
    );
  }
  return (
    <View style={styles.screen}>
      <StickyStatusBarBackground scrollOffsetY={offset} style={styles.orange} />
      <ScrollView onScroll={handleStickyScroll(offset)} scrollEventThrottle={16}>
        <ReceiptHeader />
        <View style={styles.badge}>
          <ColorfulSvg.TrottingHorse style={styles.horse} />
        </View>
        <ReceiptCard invoice={invoice} />
      </ScrollView>
    </View>
  );
}

const ReceiptHeader = () => <Header backArrow backText={t('General.PAYMENT')} style={styles.header} />;

const ReceiptCard = ({ invoice }: { invoice: PaymentInvoice }) => (
  <View style={styles.card}>
    <View style={[invoiceStyles.box, styles.top]}>
      <Text accessibilityRole="header" style={styles.title}>
        {t('Receipt.RECEIPT')}
      </Text>
      <Block label="Receipt.TOTAL">
        <Total invoice={invoice} textAlign="right" />
      </Block>
    </View>
    <View style={invoiceStyles.box}>
      <FeeRow invoice={invoice} />
      <NumberRow invoice={invoice} />
      <Block label="Invoice.INVOICE_PAID">
        <Text style={invoiceStyles.plain}>{paidText(invoice.paymentDate)}</Text>
      </Block>
      <InvoiceLines invoice={invoice} />
      <CustomerBlock invoice={invoice} />
    </View>
    <View style={[invoiceStyles.box, styles.bottom]}>
      <TrainerBlock invoice={invoice} />
      {invoice.message ? <MessageBlock label="Invoice.INVOICE_MESSAGE" message={invoice.message} /> : null}
    </View>
  </View>
);

const BADGE = 72;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.softOrange },
  orange: { backgroundColor: colors.softOrange },
  header: { backgroundColor: 'transparent' },
  badge: {
    zIndex: 1,
    width: BADGE,
    height: BADGE,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: -BADGE / 2,
    borderRadius: BADGE / 2,
    backgroundColor: colors.white,
    pointerEvents: 'none',
  },
  horse: { width: 46, height: 46, color: colors.softOrange },
  card: {
    gap: space.small,
    marginHorizontal: space.large,
    marginBottom: space.xLarge,
    overflow: 'hidden',
    borderRadius: radius.card,
    backgroundColor: colors.lightPaleGray,
  },
  top: { paddingTop: BADGE / 2 },
  title: { ...text.title, textAlign: 'center' },
  bottom: { paddingBottom: space.xLarge },
});
