import dayjs from 'dayjs';
import { StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { text } from '@/components/design';
import { t } from '@/core/i18n';
import { isAndroidNarrowScreen } from '@/core/settings';
import { font } from '@/core/theme';
import { formatMonthLong, formatMonthShort } from '../../statisticsTexts';
import { TrendArrow } from '../../TrendArrow';
import { cellStyles } from './Cell';

type Props = {
  current: number;
  previous: number | undefined;
  percent: number | string;
  format(value: number | undefined): string;
  lineColor: string;
  onOpen(): void;
};

/** This month's figure against last month's. */
export const MonthComparison = ({ current, previous, percent, format, lineColor, onOpen }: Props) => {
  const today = dayjs();
  const lastMonth = formatMonthShort(today.subtract(1, 'month').month() + 1);
  return (
    <Touchable onPress={onOpen} style={cellStyles.body}>
      <Text
        numberOfLines={1}
        style={styles.month}
      >{`${t('PremiumCRM.TOTAL')} ${formatMonthLong(today.month() + 1)}`}</Text>
      <Text numberOfLines={1} adjustsFontSizeToFit style={styles.figure}>
        {format(current)}
      </Text>
      <Text numberOfLines={1} style={text.caption}>{`${lastMonth}: ${format(previous)}`}</Text>
      <View style={[styles.trend, { borderTopColor: lineColor }]}>
        <TrendArrow current={current} previous={previous} style={styles.arrow} />
        <Text style={styles.percent}>{`${percent}% vs ${lastMonth}`}</Text>
      </View>
    </Touchable>
  );
};

const styles = StyleSheet.create({
  month: { ...text.label, fontFamily: font.BOLD },
  figure: { ...text.title, fontSize: font.xLarge - (isAndroidNarrowScreen ? 6 : 2), marginVertical: 2 },
  trend: { flexDirection: 'row', alignItems: 'center', gap: 6, marginTop: 'auto', paddingTop: 10, borderTopWidth: 1 },
  arrow: { marginLeft: 0 },
  percent: { ...text.caption, flex: 1, fontFamily: font.BOLD },
});
