import { StyleSheet, Text } from 'react-native';
import { formatStripePrice, getCurrencySuffix, separeteThousandsWithSpace } from '@/core/format';
import { colors, font } from '@/core/theme';

const getFontSize = (length: number) => {
  if (length <= 10) return 22;
  if (length <= 13) return 17;
  if (length <= 15) return 16;
  return length <= 17 ? 15 : 12;
};

export const PriceLabel = ({ stripeAmount, currency }: { stripeAmount: number; currency: string }) => {
  const price = `${separeteThousandsWithSpace(formatStripePrice(stripeAmount))} ${getCurrencySuffix(currency)}`;
  return <Text style={[styles.price, { fontSize: getFontSize(price.length) }]}>{price}</Text>;
};

const styles = StyleSheet.create({ price: { fontFamily: font.BOLD, color: colors.steelGray } });
