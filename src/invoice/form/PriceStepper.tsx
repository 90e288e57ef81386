import { mdiMinus, mdiPlus } from '@mdi/js';
import type { ComponentProps } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { IconButton } from '@/components/buttons/IconButton';
import { radius, space, text } from '@/components/design';
import { FieldError } from '@/components/inputs/FieldError';
import { formatStripePrice, getCurrencySuffix } from '@/core/format';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { toMinorUnits } from '@/state/invoice';
import { formLook } from './formLook';
import { PriceInput } from './PriceInput';

const STEP = 5;
const SUFFIX_WIDTH = 40;

type Props = ComponentProps<typeof PriceInput> & { currency: string; error?: string };

export const PriceStepper = ({ currency, error, ...input }: Props) => {
  const step = (by: number) => {
    const stepped = formatStripePrice(toMinorUnits(input.price + by));
    input.onPriceChanged(stepped > 0 ? stepped : input.price);
  };
  return (
    <View>
      <View style={styles.row}>
        <IconButton
          path={mdiMinus}
          color={colors.deepGreen}
          accessibilityLabel={t('Invoice.LOWER_PRICE')}
          onPress={() => step(-STEP)}
          style={styles.step}
        />
        <PriceInput returnKeyType="done" selectTextOnFocus {...input} styleContainer={styles.price} />
        <Text numberOfLines={1} style={styles.suffix}>
          {getCurrencySuffix(currency)}
        </Text>
        <IconButton
          path={mdiPlus}
          color={colors.deepGreen}
          accessibilityLabel={t('Invoice.RAISE_PRICE')}
          onPress={() => step(STEP)}
          style={styles.step}
        />
      </View>
      <FieldError error={error} style={formLook.centred} />
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: space.small },
  step: { borderRadius: radius.pill, backgroundColor: colors.softGreen },
  // As much room before it as the suffix takes behind it keeps it in the middle.
  price: { flexShrink: 1, width: 120, marginLeft: SUFFIX_WIDTH + space.small },
  suffix: { ...text.subtitle, minWidth: SUFFIX_WIDTH },
});
