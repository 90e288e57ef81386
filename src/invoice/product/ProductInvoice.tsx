import { mdiMagnify } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { Header } from '@/components/header';
import { Icon } from '@/components/icons/Icon';
import { labelLook } from '@/components/inputs/LabelText';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import type { ScreenProps } from '@/navigator/routeParams';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { formLook } from '../form/formLook';
import { InfoRow } from '../form/InfoRow';
import { MessageField } from '../form/noteFields';
import { PaymentTerms } from '../form/PaymentTerms';
import { TotalAmount } from '../form/TotalAmount';
import { SendError } from '../sending/SendError';
import { SendingOverlays } from '../sending/SendingOverlays';
import { ProductCard } from './ProductCard';
import { useProductInvoice } from './useProductInvoice';

export default function ProductInvoice({ route }: ScreenProps<'ProductInvoice'>) {
  const form = useProductInvoice(route.params?.rider);
  const { customer, currency, paymentDue, message } = form.values;
  // The store holds the answer of one search, which belongs to the line that was written in last.
  const [suggestingLineId, setSuggestingLineId] = useState<number>();
  return (
    <View style={formLook.screen}>
      <Header title={t('Invoice.INVOICE')} backText={t('General.END')} />
      <KeyboardScrollView
        ref={form.scrollView}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={formLook.content}
      >
        <SendError text={form.sending.error} />
        <Touchable onPress={form.searchRider} style={styles.search}>
          <Icon path={mdiMagnify} size={20} />
          <Text style={labelLook.label}>{t('Trainers.SEARCH_RIDER')}</Text>
        </Touchable>
        <InfoRow
          label={t('Invoice.CUSTOMER')}
          title={customer?.riderName ?? t('Invoice.ADD_INFO')}
          details={[customer?.riderPhone, customer?.riderEmail]}
          style={formLook.greyBox}
          titleStyle={!customer && styles.missing}
        />
        {form.lines.map((line) => (
          <ProductCard
            key={line.id}
            line={line}
            currency={currency}
            isSuggesting={line.id === suggestingLineId}
            onSuggest={setSuggestingLineId}
            onChange={form.editLine}
            onRemove={form.removeLine}
            onRaise={form.raiseCard}
          />
        ))}
        <Btn text={t('Invoice.ADD_ANOTHER_PRODUCT')} onPress={form.addLine} disabled={!form.mayAddLine} />
        <TotalAmount minorUnits={form.total} currency={currency} />
        <PaymentTerms
          currency={currency}
          paymentDue={paymentDue}
          currencyError={form.currencyError}
          onChange={form.change}
        />
        <MessageField
          label={t('Invoice.MESSAGE')}
          value={message}
          onChange={(text) => form.change({ message: text })}
        />
        <Btn text={t('General.SEND')} onPress={form.submit} disabled={!form.maySend} />
      </KeyboardScrollView>
      <SendingOverlays sending={form.sending} />
    </View>
  );
}

const styles = StyleSheet.create({
  search: {
    minHeight: TOUCH_SIZE,
    alignSelf: 'flex-end',
    flexDirection: 'row',
    alignItems: 'center',
    gap: space.small,
    paddingHorizontal: space.large,
    borderRadius: radius.pill,
    backgroundColor: colors.tovanikGreen,
  },
  missing: { color: colors.red },
});
