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
        <Text style={styles.digits}>{century}</Text>
        <Text style={[styles.digits, styles.secondLine]}>
          {rest}
          <Text style={styles.isA}>{` ${isA}`}</Text>
        </Text>
        <Text style={styles.wrap}>{wrap}</Text>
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

/** The card is no higher on a large window, which the slogan would outgrow. */
const fitted = (length: number) => Math.sign(length) * Math.min(Math.abs(length), Math.abs(scaledSize(length)));

const line = (fontSize: number, color: string) =>
  ({
    fontFamily: font.BOLD,
    fontSize: fitted(fontSize),
    lineHeight: fitted(fontSize),
    color,
    textAlign: 'center',
  }) as const;

const styles = StyleSheet.create({
  card: { backgroundColor: '#0DB384' },
  slogan: {
    position: 'absolute',
    width: '100%',
    maxWidth: 361,
    transformOrigin: 'left top',
    transform: [{ translateX: fitted(-80) }, { translateY: fitted(80) }, { rotate: '-30deg' }],
  },
  digits: line(90, colors.white),
  secondLine: { top: fitted(-15) },
  isA: { fontSize: fitted(58), color: colors.velor.green },
  wrap: { ...line(80, colors.velor.green), top: fitted(-40) },
  button: { position: 'absolute', right: space.medium, bottom: space.medium, backgroundColor: colors.white },
});
