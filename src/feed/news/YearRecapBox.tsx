import { mdiArrowRight } from '@mdi/js';
import { StyleSheet, Text, View } from 'react-native';
import { space } from '@/components/design';
import { MarnfeldIconBtn } from '@/components/marnfeld';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { NavigationShortcuts } from '@/navigator/shortcuts';
import { getSummaryYear } from '@/yearly-summary/getSummaryYear';
import { scaledSize } from '@/yearly-summary/scaledSize';
import { slideLook } from './slideLook';

export const YearRecapBox = () => {
  const year = getSummaryYear();
  const [century, rest] = [String(year).slice(0, 2), String(year).slice(2)];
  const [isA, wrap] = [t('YearlySummary.SLOGAN.IS_A'), t('YearlySummary.SLOGAN.WRAP')];
  return (
    <View style={[slideLook.card, styles.card]}>
      <View accessible accessibilityRole="image" accessibilityLabel={`${year} ${isA} ${wrap}`} style={styles.slogan}>
        <Text allowFontScaling={false} style={styles.digits}>
          {century}
        </Text>
        <Text allowFontScaling={false} style={[styles.digits, styles.secondLine]}>
          {rest}
          <Text style={styles.isA}>{` ${isA}`}</Text>
        </Text>
        <Text allowFontScaling={false} style={styles.wrap}>
          {wrap}
        </Text>
      </View>
      <MarnfeldIconBtn
        faIcon={mdiArrowRight}
        text={t('YearlySummary.OPEN_SUMMARY')}
        onPress={() => NavigationShortcuts.feed.yearlySummary(year)}
        style={styles.button}
      />
    </View>
  );
};

const line = (fontSize: number, color: string) =>
  ({
    fontFamily: font.BOLD,
    fontSize: scaledSize(fontSize),
    lineHeight: scaledSize(fontSize),
    color,
    textAlign: 'center',
  }) as const;

const styles = StyleSheet.create({
  card: { backgroundColor: '#0DB384' },
  slogan: {
    position: 'absolute',
    width: '100%',
    transformOrigin: 'left top',
    transform: [{ translateX: scaledSize(-80) }, { translateY: scaledSize(80) }, { rotate: '-30deg' }],
  },
  digits: line(90, colors.white),
  secondLine: { top: scaledSize(-15) },
  isA: { fontSize: scaledSize(58), color: colors.velor.green },
  wrap: { ...line(80, colors.velor.green), top: scaledSize(-40) },
  button: { position: 'absolute', right: space.medium, bottom: space.medium, backgroundColor: colors.white },
});
