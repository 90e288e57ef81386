import { type StyleProp, StyleSheet, useWindowDimensions, type ViewStyle } from 'react-native';
import { space } from '@/components/design';
import type { HorseMetrics } from '@/core/api/records/metrics';
import { colors, font } from '@/core/theme';

export type MetricSectionProps = {
  metrics: HorseMetrics;
  horseName: string;
  compareMetrics?: HorseMetrics | null;
  compareHorseName?: string;
  style?: StyleProp<ViewStyle>;
};

export const CARD_COLOR = '#F6F6F6';
export const RULE_COLOR = '#DBDBDB';

export const useCardWidth = () => useWindowDimensions().width - 2 * space.large;

export const look = StyleSheet.create({
  card: {
    marginHorizontal: space.large,
    marginTop: space.small,
    paddingTop: space.large,
    borderRadius: 15,
    overflow: 'hidden',
    backgroundColor: CARD_COLOR,
  },
  name: { fontFamily: font.BOLD, fontSize: font.xNormal, color: colors.richBlack, textAlign: 'center' },
  label: { fontFamily: font.REGULAR, fontSize: font.small, color: colors.velor.bodyText, textAlign: 'center' },
  value: { fontFamily: font.BOLD, fontSize: font.xxLarge, color: colors.richBlack, textAlign: 'center' },
});
