import { memo, useEffect, useState } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { colors } from '@/core/theme';
import { hasNativeDriver } from '@/platform/animation';

type Props = {
  count: number;
  /** The slide that is shown. */
  index: number;
  /** Without it the dots only tell the position. */
  onPress?: (index: number) => void;
  size?: number;
  color?: string;
  inactiveColor?: string;
  inactiveScale?: number;
  style?: StyleProp<ViewStyle>;
};

export const CarouselDots = memo(function CarouselDots(props: Props) {
  const { count, index, onPress, color = colors.richBlack, inactiveColor = color, inactiveScale = 0.57, style } = props;
  const { size = DOT_SIZE } = props;
  const dots = Array.from({ length: count }, (_, dot) => ({ label: `${dot + 1}/${count}`, isActive: dot === index }));
  const look = (isActive: boolean) => (isActive ? { color, scale: 1 } : { color: inactiveColor, scale: inactiveScale });

  if (!onPress) {
    return (
      <View accessible accessibilityRole="image" accessibilityLabel={dots[index]?.label} style={[styles.row, style]}>
        {dots.map(({ label, isActive }) => (
          <Dot key={label} size={size} {...look(isActive)} />
        ))}
      </View>
    );
  }
  return (
    <View accessibilityRole="tablist" style={[styles.row, style]}>
      {dots.map(({ label, isActive }, dot) => (
        <Touchable
          key={label}
          accessibilityRole="tab"
          accessibilityLabel={label}
          aria-selected={isActive}
          onPress={() => onPress(dot)}
          style={styles.pressable}
        >
          <Dot size={size} {...look(isActive)} />
        </Touchable>
      ))}
    </View>
  );
});

const Dot = ({ size, color, scale }: { size: number; color: string; scale: number }) => {
  const [animated] = useState(() => new Animated.Value(scale));
  useEffect(() => {
    const change = Animated.timing(animated, { toValue: scale, duration: 150, useNativeDriver: hasNativeDriver });
    change.start();
    return () => change.stop();
  }, [animated, scale]);
  return (
    <Animated.View
      style={[styles.dot, { width: size, height: size, backgroundColor: color, transform: [{ scale: animated }] }]}
    />
  );
};

const DOT_SIZE = 14;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', alignItems: 'center', pointerEvents: 'box-none' },
  dot: { borderRadius: DOT_SIZE / 2, marginHorizontal: 3 },
  // Many dots move closer together.
  pressable: { width: 2 * DOT_SIZE, flexShrink: 1, alignItems: 'center', paddingVertical: 15 },
});
