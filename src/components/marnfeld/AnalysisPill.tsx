/*
 * Renders a pressable pill that shows a leading element and then its text. Being disabled and
 * looking dimmed are separate: the look follows `disabled` unless the caller passes `isDimmed`.
 * The caller's styles go over the base ones, and the dimming goes over both.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, type TextStyle, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { radius, space, TOUCH_SIZE } from '@/components/design';
import { colors, font } from '@/core/theme';

export type AnalysisPillProps = {
  text: string;
  onPress?: () => void;
  disabled?: boolean;
  /**
   * An `opacity` in here loses to the 0.5 of a dimmed pill, which comes later in the style array.
   */
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** The pill that the buttons of the ride analysis share; what leads the text makes the difference. */
export const AnalysisPill = ({
  text,
  onPress,
  disabled = false,
  style,
  textStyle,
  isDimmed = disabled,
  leading,
}: AnalysisPillProps & { isDimmed?: boolean; leading: ReactNode }) => (
  <Touchable onPress={onPress} disabled={disabled} style={[styles.pill, style, isDimmed && styles.dimmed]}>
    {leading}
    <Text style={[styles.text, textStyle]}>{text}</Text>
  </Touchable>
);

/**
 * The height is only a minimum and the text may shrink, so a long translation wraps and makes the
 * pill taller instead of running out of it.
 */
const styles = StyleSheet.create({
  pill: {
    minHeight: TOUCH_SIZE,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: space.small,
    paddingHorizontal: space.large,
    paddingVertical: space.small,
    borderRadius: radius.pill,
    backgroundColor: colors.velor.green,
  },
  dimmed: { opacity: 0.5 },
  text: {
    flexShrink: 1,
    fontFamily: font.BOLD,
    fontSize: font.normal,
    lineHeight: 20,
    color: colors.richBlack,
    textAlign: 'center',
  },
});
