import { memo } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { space, text } from '@/components/design';
import { colors, font } from '@/core/theme';

type Props = { title: string; opacity?: Animated.Value };

/** The band over the events of one day. */
export const DayTitle = memo(function DayTitle({ title, opacity }: Props) {
  return (
    <Animated.Text accessibilityRole="header" style={[styles.title, { opacity }]}>
      {title}
    </Animated.Text>
  );
});

const PADDING = 7;

export const DAY_TITLE_HEIGHT = 2 * PADDING + text.label.lineHeight;

const styles = StyleSheet.create({
  title: {
    ...text.label,
    paddingVertical: PADDING,
    paddingHorizontal: space.large,
    fontFamily: font.BOLD,
    textTransform: 'uppercase',
    backgroundColor: colors.whiteSmoke,
  },
});
