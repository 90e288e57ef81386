import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { text } from '@/components/design';
import { PaymentStatus } from '@/core/api';
import { colors, font } from '@/core/theme';
import { getPaymentInvoiceStatusText } from '@/state/invoice';

const FLAG_COLORS: Partial<Record<PaymentStatus, string>> = {
  [PaymentStatus.DONE]: colors.grassGreen,
  [PaymentStatus.WAITING]: colors.softOrange,
};

/** Tells a trainer how a lesson's invoice stands. */
export const InvoiceFlag = ({ status, style }: { status: PaymentStatus; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.flag, { backgroundColor: FLAG_COLORS[status] ?? colors.red }, style]}>
    <Text style={styles.text}>{getPaymentInvoiceStatusText(status)}</Text>
  </View>
);

const styles = StyleSheet.create({
  flag: {
    minWidth: 80,
    minHeight: 20,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 10,
    borderRadius: 10,
  },
  text: { ...text.caption, fontFamily: font.BOLD, color: colors.white },
});
