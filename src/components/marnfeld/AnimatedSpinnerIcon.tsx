/*
 * Draws a faint full ring with a stronger quarter arc on it and turns both endlessly. The hook
 * below owns the animation and hands the angle to the component, which rotates the wrapping view
 * and leaves the drawing itself unchanged.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';
import { Circle, Path, Svg } from '@/platform/svg';

const TURN_DURATION = 1600;

type Props = {
  /**
   * A `transform` in here has no effect, because the rotation comes after it.
   */
  style?: StyleProp<ViewStyle>;
  /** Its `color` is the spinner's. */
  iconStyle?: StyleProp<TextStyle>;
  size?: number;
};

export const AnimatedSpinnerIcon = ({ style, iconStyle, size = 20 }: Props) => {
  const rotate = useEndlessTurn();
  // The colour is taken out because it becomes the stroke of the drawing; the other properties
  // style the `Svg`. Without an `iconStyle`, `flatten` returns undefined, hence the empty object.
  const { color = colors.richBlack, ...place } = StyleSheet.flatten(iconStyle) ?? {};
  return (
    <Animated.View style={[{ width: size, height: size }, style, { transform: [{ rotate }] }]}>
      <Svg
        width={size}
        height={size}
        viewBox="0 0 24 24"
        fill="none"
        stroke={color}
        strokeWidth={3}
        style={place}
        aria-hidden
      >
        <Circle cx={12} cy={12} r={10} strokeOpacity={0.25} />
        <Path d="M12 2a10 10 0 0 1 10 10" strokeLinecap="round" />
      </Svg>
    </Animated.View>
  );
};

const useEndlessTurn = () => {
  // Held in state so that renders share one value and the effect below starts the loop only once.
  const [turn] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const turning = Animated.loop(
      Animated.timing(turn, {
        toValue: 1,
        duration: TURN_DURATION,
        easing: Easing.linear,
        useNativeDriver: hasNativeDriver,
      }),
    );
    turning.start();
    // The loop has no end of its own, so it must be stopped when the spinner goes away.
    return () => turning.stop();
  }, [turn]);
  // After 400 of the 1600 ms the value is 0.25, which gives 90 degrees. 0 and 360 degrees look the
  // same, so the jump back to the start can't be seen.
  return turn.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '360deg'] });
};
