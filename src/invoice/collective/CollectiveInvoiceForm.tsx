import { FlatList, type ScrollViewProps, StyleSheet, View } from 'react-native';
import { Btn } from '@/components/buttons/Btn';
import { Checkbox } from '@/components/buttons/Checkbox';
import { space, text } from '@/components/design';
import { Header } from '@/components/header';
import { FieldError } from '@/components/inputs/FieldError';
import { lineOf, useFormPart, useValue } from '@/components/inputs/form';
import { SelectionRow } from '@/components/pickers/SelectionRow';
import type { CollectiveInvoiceSource } from '@/core/api';
import { getCurrencySuffix } from '@/core/format';
import { t } from '@/core/i18n';
import { KeyboardScrollView } from '@/platform/keyboard-scroll-view';
import { formLook } from '../form/formLook';
import { InvoiceRiderInfo } from '../form/InvoiceRiderInfo';
import { PaymentTerms } from '../form/PaymentTerms';
import { TotalAmount } from '../form/TotalAmount';
import { SendError } from '../sending/SendError';
import { SendingOverlays } from '../sending/SendingOverlays';
import { CollectiveInvoiceItem } from './CollectiveInvoiceItem';
import { sumOfSelected } from './entries';
import { type CollectiveForm, useCollectiveInvoice } from './useCollectiveInvoice';

const renderScrollView = (props: ScrollViewProps) => <KeyboardScrollView {...props} />;

export const CollectiveInvoiceForm = ({ source }: { source: CollectiveInvoiceSource }) => {
  const { form, selectAll, editAllPrices, list, sending, submit } = useCollectiveInvoice(source);
  const currency = useValue(form, 'currency');
  const isAllSelected = useValue(form, 'isAllSelected');

  const aboveRows = (
    <View style={styles.aboveRows}>
      <InvoiceRiderInfo rider={source.rider} style={formLook.greyBox} />
      <Total form={form} currency={currency} />
      <SendError text={sending.error} />
      <View>
        <Checkbox
          value={isAllSelected}
          onChange={selectAll}
          labelText={t(isAllSelected ? 'Invoice.DESELECT_ALL' : 'Invoice.SELECT_ALL')}
          labelStyle={text.body}
        />
        <FieldError error={useFormPart(form, () => form.messageOf('entries'))} style={styles.selectionError} />
        <View style={formLook.lineAbove}>
          <PaymentTerms form={form} />
        </View>
        <SelectionRow
          label={t('Invoice.BULK_EDIT_PRICE')}
          value={`${useValue(form, 'bulkEditAmount')} ${getCurrencySuffix(currency)}`}
          onPress={editAllPrices}
          style={formLook.lineAbove}
        />
      </View>
    </View>
  );

  return (
    <View style={formLook.screen}>
      <Header title={t('Invoice.INVOICE')} backArrow onSend onSave={submit} />
      <View style={formLook.screen}>
        {/* No recycling list: it would hand the field that is written in to another activity. */}
        <FlatList
          ref={list}
          data={source.activities}
          keyExtractor={({ id }) => id}
          renderItem={({ item, index }) => (
            <CollectiveInvoiceItem
              activity={item}
              invoice={lineOf(form, 'entries', index)}
              selectedCurrency={currency}
            />
          )}
          ListHeaderComponent={aboveRows}
          ListFooterComponent={<Btn text={t('Invoice.SEND_LIST')} onPress={submit} />}
          onScrollToIndexFailed={({ index, averageItemLength }) =>
            list.current?.scrollToOffset({ offset: index * averageItemLength })
          }
          renderScrollComponent={renderScrollView}
          keyboardShouldPersistTaps="handled"
          removeClippedSubviews={false}
          initialNumToRender={5}
          contentContainerStyle={styles.list}
        />
        <SendingOverlays sending={sending} />
      </View>
    </View>
  );
};

const Total = ({ form, currency }: { form: CollectiveForm; currency: string }) => (
  <TotalAmount minorUnits={useFormPart(form, () => sumOfSelected(form.getValues().entries))} currency={currency} />
);

const styles = StyleSheet.create({
  list: { padding: space.large, paddingBottom: 48 },
  aboveRows: { gap: space.medium, marginBottom: space.small },
  selectionError: { marginTop: 0, marginBottom: space.small },
});
