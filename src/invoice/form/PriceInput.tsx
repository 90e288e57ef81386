import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Input, type InputProps } from '@/components/inputs/Input';
import { toFixed10 } from '@/core/format';
import { asDecimal } from '@/core/forms';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';

type Props = Omit<InputProps, 'value' | 'onChange' | 'onBlur'> & {
  /** In the currency's main unit. */
  price: number;
  onPriceChanged: (price: number) => void;
};

export const PriceInput = ({ price, onPriceChanged, style, ...rest }: Props) => {
  const [typed, setTyped] = useState('');
  // "12." and "12.0" stay as they are typed for as long as they mean the price.
  const shown = typed !== '' && toFixed10(Number(typed)) === toFixed10(price) ? typed : toFixed10(price);

  const handlePriceTextChange = (text: string) => {
    const accepted = readPriceText(text);
    if (accepted === undefined) return;
    setTyped(accepted);
    onPriceChanged(Number(accepted));
  };

  return (
    <Input
      accessibilityLabel={t('Invoice.PRICE')}
      keyboardType="decimal-pad"
      maxLength={10}
      selectionColor={colors.tovanikGreen}
      {...rest}
      value={shown}
      onChange={handlePriceTextChange}
      onBlur={() => setTyped('')}
      style={[styles.field, { fontSize: getFontScaleAccordingToPrice(price) }, style]}
    />
  );
};

const readPriceText = (text: string) => {
  const decimal = asDecimal(text) || '0';
  if (/^\d+\.0?$/.test(decimal)) return decimal;
  return /^\d+(\.\d+)?$/.test(decimal) ? toFixed10(Number(decimal)) : undefined;
};

const getFontScaleAccordingToPrice = (price: number) => {
  const { length } = String(price);
  if (length <= 2) return 50;
  if (length <= 4) return 30;
  return length <= 6 ? 20 : 14;
};

const styles = StyleSheet.create({ field: { height: 64, borderBottomColor: colors.softGreen, textAlign: 'center' } });
