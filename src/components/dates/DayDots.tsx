import { type ComponentType, memo } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { shallowEqual } from 'react-redux';
import { ColorfulSvg } from '@/components/icons/ColorfulSvg';
import type { DayKey } from '@/core/format';
import { colors } from '@/core/theme';

/** `selected` lowers a dot, clear of the disc behind its day. */
type DotProps = { color: string; selected?: boolean };

/** Without a `dotComponent` a plain disc. */
export type DayDot = { key?: string; color?: string; dotComponent?: ComponentType<DotProps> };

export type DayMarking = { dots?: readonly DayDot[]; selected?: boolean };
export type DayMarkings = Readonly<Record<DayKey, DayMarking>>;

const PlainDot = ({ color, selected }: DotProps) => (
  <View style={[styles.plain, { backgroundColor: color, marginTop: selected ? 12 : 1 }]} />
);

export const HalvedDot = ({ color, selected }: DotProps) => (
  <ColorfulSvg.HalvedDot style={{ color, width: 8, height: 8, marginTop: selected ? 12 : 1 }} />
);

export const HighlightedDot = ({ color, selected }: DotProps) => (
  <ColorfulSvg.Star style={{ color, width: 14, height: 14, marginTop: selected ? 9 : -2 }} />
);

type Props = { dots: DayMarking['dots']; defaultColor?: string; selected?: boolean; style: StyleProp<ViewStyle> };

/** Saves drawing: when a page is turned, a cell often gets a day with the same dots. */
const looksAlike = ({ dots = [], ...before }: Props, { dots: next = [], ...after }: Props) =>
  shallowEqual(dots, next) && shallowEqual(before, after);

/** Lies over its day's cell, and may be wider than it. */
export const DayDots = memo(function DayDots({ dots, defaultColor = colors.tovanikGreen, selected, style }: Props) {
  if (!dots?.length) return null;
  const placed = dots.map((dot, place) => ({ ...dot, place }));
  return (
    <View style={[styles.row, style]}>
      {placed.map(({ place, color = defaultColor, dotComponent: Dot = PlainDot }) => (
        <Dot key={place} color={color} selected={selected} />
      ))}
    </View>
  );
}, looksAlike);

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: -24,
    right: -24,
    flexDirection: 'row',
    justifyContent: 'center',
    alignItems: 'flex-start',
    gap: 2,
    pointerEvents: 'none',
  },
  plain: { width: 8, height: 8, borderRadius: 4 },
});
