import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { Dialog, OkCancelDialog } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { font } from '@/core/theme';
import { device } from '@/platform/device';
import { formLook } from '../form/formLook';
import { PriceInput } from '../form/PriceInput';

type Props = {
  initialValue: number;
  onResolve: (result: { type: 'APPLY'; value: number } | { type: 'CANCEL' }) => void;
};

export const PriceBulkEditModal = ({ initialValue, onResolve }: Props) => {
  const [price, setPrice] = useState(initialValue);
  const apply = () => onResolve({ type: 'APPLY', value: price });
  return (
    <OkCancelDialog showCancelButton onOk={apply} onCancel={() => onResolve({ type: 'CANCEL' })}>
      <Dialog.Title text={t('Invoice.BULK_EDIT_PRICE')} />
      <Dialog.Message text={t('Invoice.BULK_EDIT_PRICE_MESSAGE')} />
      <PriceInput
        price={price}
        onPriceChanged={setPrice}
        onSubmitEditing={apply}
        returnKeyType="done"
        selectTextOnFocus
        autoFocus={device.os === 'ios'}
        style={[formLook.boxedField, styles.price]}
      />
    </OkCancelDialog>
  );
};

const styles = StyleSheet.create({ price: { height: 64, marginTop: space.large, fontSize: font.xxLarge } });
