import { mdiMagnify } from '@mdi/js';
import { useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { Header } from '@/components/header';
import { useLeavingRows } from '@/components/hooks';
import { Icon } from '@/components/icons/Icon';
import { Field, useFormPart, useValue } from '@/components/inputs/form';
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
import { isComplete, totalOf } from './productLines';
import { type ProductInvoiceForm, useProductInvoice } from './useProductInvoice';

export default function ProductInvoice({ route }: ScreenProps<'ProductInvoice'>) {
  const { form, addLine, searchRider, scrollView, sending, submit, ...cards } = useProductInvoice(route.params?.rider);
  return (
    <View style={formLook.screen}>
      <Header title={t('Invoice.INVOICE')} backText={t('General.END')} />
      <KeyboardScrollView ref={scrollView} keyboardShouldPersistTaps="handled" contentContainerStyle={formLook.content}>
        <SendError text={sending.error} />
        <Touchable onPress={searchRider} style={styles.search}>
          <Icon path={mdiMagnify} size={20} />
          <Text style={labelLook.label}>{t('Trainers.SEARCH_RIDER')}</Text>
        </Touchable>
        <CustomerBox form={form} />
        <Products form={form} {...cards} />
        <AddButton form={form} onPress={addLine} />
        <Total form={form} />
        <PaymentTerms form={form} />
        <Field form={form} name="message">
          {({ value, onChange }) => <MessageField label={t('Invoice.MESSAGE')} value={value} onChange={onChange} />}
        </Field>
        <SendButton form={form} onPress={submit} />
      </KeyboardScrollView>
      <SendingOverlays sending={sending} />
    </View>
  );
}

type FormProps = { form: ProductInvoiceForm };
type ButtonProps = FormProps & { onPress(): void };

const CustomerBox = ({ form }: FormProps) => {
  const customer = useValue(form, 'customer');
  return (
    <InfoRow
      label={t('Invoice.CUSTOMER')}
      title={customer?.riderName ?? t('Invoice.ADD_INFO')}
      details={[customer?.riderPhone, customer?.riderEmail]}
      style={formLook.greyBox}
      titleStyle={!customer && styles.missing}
    />
  );
};

type Cards = Pick<ReturnType<typeof useProductInvoice>, 'editLine' | 'removeLine' | 'raiseCard'>;

const Products = ({ form, editLine, removeLine, raiseCard }: FormProps & Cards) => {
  const currency = useValue(form, 'currency');
  // The store holds the answer of one search, which belongs to the line that was written in last.
  const [suggestingLineId, setSuggestingLineId] = useState<number>();
  const lines = useValue(form, 'lines');
  useLeavingRows(lines.length);
  return lines.map((line) => (
    <ProductCard
      key={line.id}
      line={line}
      currency={currency}
      isSuggesting={line.id === suggestingLineId}
      onSuggest={setSuggestingLineId}
      onChange={editLine}
      onRemove={removeLine}
      onRaise={raiseCard}
    />
  ));
};

const Total = ({ form }: FormProps) => (
  <TotalAmount
    minorUnits={useFormPart(form, () => totalOf(form.getValues().lines))}
    currency={useValue(form, 'currency')}
  />
);

const areLinesComplete = ({ getValues }: ProductInvoiceForm) => getValues().lines.every(isComplete);

const AddButton = ({ form, onPress }: ButtonProps) => (
  <Btn
    text={t('Invoice.ADD_ANOTHER_PRODUCT')}
    onPress={onPress}
    disabled={!useFormPart(form, () => areLinesComplete(form))}
  />
);

const maySend = (form: ProductInvoiceForm) => {
  const { customer, lines } = form.getValues();
  return areLinesComplete(form) && customer !== undefined && totalOf(lines) > 0;
};

const SendButton = ({ form, onPress }: ButtonProps) => (
  <Btn text={t('General.SEND')} onPress={onPress} disabled={!useFormPart(form, () => maySend(form))} />
);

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
