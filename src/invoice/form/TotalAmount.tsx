import { StyleSheet, Text } from 'react-native';
import { text } from '@/components/design';
import { formatAmount } from '@/core/format';
import { t } from '@/core/i18n';

export const TotalAmount = ({ minorUnits, currency }: { minorUnits: number; currency: string }) => (
  <Text accessibilityLiveRegion="polite" style={styles.total}>
    {`${t('Invoice.TOTAL_AMOUNT')}: ${formatAmount(minorUnits, currency)}`}
  </Text>
);

const styles = StyleSheet.create({ total: { ...text.subtitle, textAlign: 'right' } });
