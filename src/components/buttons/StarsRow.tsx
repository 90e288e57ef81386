import type { ComponentType } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { TOUCH_SIZE } from '@/components/design';
import { Touchable } from './Touchable';

const STARS = [1, 2, 3, 4, 5];

type Props = {
  filledStarIcon: ComponentType;
  outlinedStarIcon: ComponentType;
  /** A fraction fills the whole stars below it. */
  value?: number | null;
  onValueChange?: (stars: number) => void;
  isReadOnly?: boolean;
  /** What is rated. */
  accessibilityLabel?: string;
  style?: StyleProp<ViewStyle>;
};

export const StarsRow = ({
  filledStarIcon: Filled,
  outlinedStarIcon: Outlined,
  value,
  onValueChange,
  isReadOnly = false,
  accessibilityLabel,
  style,
}: Props) => {
  const filled = Math.floor(value ?? 0);
  return (
    <View accessibilityRole="radiogroup" accessibilityLabel={accessibilityLabel} style={[styles.row, style]}>
      {STARS.map((star) => (
        <Touchable
          key={star}
          accessibilityRole="radio"
          accessibilityLabel={`${star} / ${STARS.length}`}
          aria-checked={star === filled}
          disabled={isReadOnly}
          onPress={() => onValueChange?.(star)}
          style={styles.star}
        >
          {star <= filled ? <Filled /> : <Outlined />}
        </Touchable>
      ))}
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  star: { flex: 1, minHeight: TOUCH_SIZE, alignItems: 'center', justifyContent: 'center' },
});
