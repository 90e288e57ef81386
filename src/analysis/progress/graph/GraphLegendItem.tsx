import { mdiInformation } from '@mdi/js';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { space } from '@/components/design';
import { Icon } from '@/components/icons/Icon';
import { colors, font } from '@/core/theme';
import { dottedDate } from '../../dottedDate';

export const LEGEND_ITEM_WIDTH = 80;

export type LegendItemProps<Analysis> = {
  analysis: Analysis;
  index: number;
  width: number;
  isSelected: boolean;
  /** Another analysis is the selected one. */
  isDimmed: boolean;
  onPress: (index: number) => void;
};

type Props = LegendItemProps<{ date: string; name: string }> & { style: StyleProp<ViewStyle>; children: ReactNode };

export const GraphLegendItem = ({ analysis, index, width, isSelected, isDimmed, onPress, style, children }: Props) => (
  <Touchable aria-expanded={isSelected} onPress={() => onPress(index)} style={[styles.item, style, { width }]}>
    {children}
    <Text numberOfLines={1} style={styles.label}>{`${dottedDate(analysis.date)} ${analysis.name}`}</Text>
    <Icon path={mdiInformation} size={18} color={isDimmed ? '#C4C4C4' : colors.velor.bodyText} />
  </Touchable>
);

const styles = StyleSheet.create({
  item: { alignItems: 'center', gap: 5 },
  label: {
    width: '100%',
    paddingHorizontal: space.xSmall,
    fontFamily: font.BOLD,
    fontSize: font.xxSmall,
    lineHeight: 14,
    color: colors.richBlack,
    textAlign: 'center',
  },
});
