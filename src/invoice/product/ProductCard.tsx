import { memo, useRef } from 'react';
import { StyleSheet, Text, type TextInput, View } from 'react-native';
import { BtnSecondary } from '@/components/buttons/BtnSecondary';
import { radius, space, text } from '@/components/design';
import { ClearableTextInput } from '@/components/inputs/ClearableTextInput';
import { FieldError } from '@/components/inputs/FieldError';
import { Input } from '@/components/inputs/Input';
import { LabelText } from '@/components/inputs/LabelText';
import { lineFieldLook } from '@/components/inputs/lineFieldLook';
import type { ProductSuggestion } from '@/core/api';
import { formatStripePrice } from '@/core/format';
import { asDecimal } from '@/core/forms';
import { t } from '@/core/i18n';
import { colors, size } from '@/core/theme';
import { device } from '@/platform/device';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { productSearch, toMinorUnits } from '@/state/invoice';
import { getUserId } from '@/state/profile';
import { formLook } from '../form/formLook';
import { PriceStepper } from '../form/PriceStepper';
import { VatField } from '../form/VatField';
import { ProductSuggestions } from './ProductSuggestions';
import type { Product, ProductLine } from './productLines';

/** The number keys of an iPhone have a return key only when it is "done". */
const NUMBER_RETURN_KEY = device.os === 'ios' ? 'done' : 'next';

type Props = {
  line: ProductLine;
  currency: string;
  isSuggesting: boolean;
  /** With the line that shall show suggestions, or none. */
  onSuggest: (id: number | undefined) => void;
  onChange: (id: number, change: Partial<Product>) => void;
  onRemove: (id: number) => void;
  /** Brings the card, by its place on the page, to where a keyboard leaves room below its first fields. */
  onRaise: (top: number) => void;
};

export const ProductCard = memo(function ProductCard(props: Props) {
  const { line, currency, isSuggesting, onSuggest, onChange, onRemove, onRaise } = props;
  const { id, typed, errors } = line;
  const dispatch = useAppDispatch();
  const trainerId = useAppSelector(getUserId);
  const top = useRef(0);
  const nameField = useRef<TextInput>(null);
  const priceField = useRef<TextInput>(null);
  const vatField = useRef<TextInput>(null);

  const hideSuggestions = () => onSuggest(undefined);
  const typeName = (productName: string) => {
    onChange(id, { productName });
    if (trainerId) dispatch(productSearch(trainerId, productName));
    onSuggest(id);
  };
  const clearName = () => {
    onChange(id, { productName: '' });
    hideSuggestions();
  };
  const takeSuggestion = ({ productName, amount, vat }: ProductSuggestion) => {
    onChange(id, { productName, amount: Math.round(amount), vat: String(vat ?? 0) });
    hideSuggestions();
  };

  return (
    <View
      onLayout={({ nativeEvent }) => {
        top.current = nativeEvent.layout.y;
      }}
      style={styles.card}
    >
      <View style={styles.row}>
        <View style={styles.count}>
          <LabelText text={t('Invoice.COUNT')} />
          <Input
            value={typed.count}
            onChange={(count) => onChange(id, { count: asDecimal(count) })}
            placeholder={t('Invoice.COUNT')}
            placeholderTextColor={colors.lightgray}
            keyboardType="decimal-pad"
            maxLength={7}
            selectTextOnFocus
            returnKeyType={NUMBER_RETURN_KEY}
            submitBehavior="submit"
            onSubmitEditing={() => nameField.current?.focus()}
            style={[lineFieldLook.box, lineFieldLook.text]}
          />
          <FieldError error={errors.count} />
        </View>
        <View style={styles.name}>
          <LabelText text={t('Invoice.PRODUCT')} />
          <ClearableTextInput
            ref={nameField}
            value={typed.productName}
            onChange={typeName}
            onClear={clearName}
            placeholder={t('Invoice.PRODUCT_NAME_PLACEHOLDER')}
            autoCorrect={false}
            returnKeyType="next"
            submitBehavior="submit"
            onSubmitEditing={() => priceField.current?.focus()}
          />
          <FieldError error={errors.productName} />
        </View>
      </View>
      <View>
        <Text style={[text.label, formLook.centred]}>{t('Invoice.PRICE_PER_ITEM_LABEL')}</Text>
        <PriceStepper
          ref={priceField}
          price={formatStripePrice(typed.amount)}
          onPriceChanged={(price) => onChange(id, { amount: toMinorUnits(price) })}
          currency={currency}
          error={typed.amount === 0 ? t('Invoice.ADD_PRICE') : errors.amount}
          onFocus={hideSuggestions}
          returnKeyType={NUMBER_RETURN_KEY}
          submitBehavior="submit"
          onSubmitEditing={() => vatField.current?.focus()}
        />
      </View>
      <VatField ref={vatField} vat={typed.vat} onChange={(vat) => onChange(id, { vat })} error={errors.vat} />
      <BtnSecondary text={t('Invoice.REMOVE_PRODUCT')} onPress={() => onRemove(id)} style={styles.remove} />
      {isSuggesting && (
        <ProductSuggestions onSelect={takeSuggestion} onClose={hideSuggestions} onShow={() => onRaise(top.current)} />
      )}
    </View>
  );
});

const styles = StyleSheet.create({
  card: {
    gap: space.large,
    padding: space.large,
    borderWidth: 1,
    borderColor: colors.silver,
    borderRadius: radius.small,
  },
  row: { flexDirection: 'row', gap: space.large },
  count: { width: size.isSmall ? 68 : 105 },
  name: { flex: 1 },
  remove: { borderColor: colors.tovanikGreen },
});
