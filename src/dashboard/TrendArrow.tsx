import { StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { text } from '@/components/design';
import { arrowTrendingIcon as ArrowIcon } from '@/components/icons/symbols';
import { colors, font } from '@/core/theme';
import { dashboardStyles } from './dashboardStyles';

type Props = { current: number | undefined; previous: number | undefined; message?: string; style?: ViewStyle };

const lookOf = (difference: number) => {
  if (difference > 0) return { rotate: '0deg', fill: colors.grassGreen };
  if (difference < 0) return { rotate: '90deg', fill: colors.red };
  return { rotate: '45deg', fill: colors.richBlack };
};

/** Level where one of the two values is missing. */
export const TrendArrow = ({ current, previous, message, style }: Props) => {
  const { rotate, fill } = lookOf(Number(current) - Number(previous));
  return (
    <View style={[styles.row, style]}>
      <View style={[dashboardStyles.iconCircle, { transform: [{ rotate }] }]}>
        <ArrowIcon width={15} height={15} fill={fill} />
      </View>
      {!!message && <Text style={styles.message}>{message}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 5, marginLeft: 15 },
  message: { ...text.label, flexShrink: 1, fontFamily: font.BOLD },
});
