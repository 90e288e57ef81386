import { Animated, type StyleProp, StyleSheet, Text, type TextStyle, View, type ViewStyle } from 'react-native';
import { radius, shadow } from '@/components/design';
import { colors, font } from '@/core/theme';
import { Touchable } from './Touchable';
import { useSlide } from './useSlide';

export type SlidingSwitchProps<Value> = {
  options: readonly { label: string; value: Value }[];
  value: Value;
  onPress: (value: Value) => void;
  /** Of the track: its height, colour and the padding around the white button. */
  style?: StyleProp<ViewStyle>;
  /** Its colour is that of the options that are not chosen. */
  labelStyle?: StyleProp<TextStyle>;
  /** The button is dark, with a white label. */
  isDark?: boolean;
};

/** Tabs of equal width, with a white button that slides under the chosen one. */
export const SlidingSwitch = <Value,>({
  options,
  value,
  onPress,
  style,
  labelStyle,
  isDark,
}: SlidingSwitchProps<Value>) => {
  const chosen = options.findIndex((option) => option.value === value);
  const { slideStyle, onLayout } = useSlide(chosen);
  const share = 100 / options.length;
  return (
    <View style={[styles.track, style]}>
      <View accessibilityRole="tablist" style={styles.options}>
        <Animated.View
          onLayout={onLayout}
          style={[
            styles.button,
            isDark && styles.darkButton,
            { left: `${chosen * share}%`, width: `${share}%` },
            slideStyle,
          ]}
        />
        {options.map((option, index) => (
          <Touchable
            key={option.label}
            accessibilityRole="tab"
            aria-selected={index === chosen}
            onPress={() => onPress(option.value)}
            hitSlop={REACH}
            style={styles.option}
          >
            <Text
              numberOfLines={1}
              adjustsFontSizeToFit
              style={[styles.label, labelStyle, index === chosen && (isDark ? styles.whiteLabel : styles.chosenLabel)]}
            >
              {option.label}
            </Text>
          </Touchable>
        ))}
      </View>
    </View>
  );
};

const REACH = { top: 4, bottom: 4 };

const styles = StyleSheet.create({
  track: { borderRadius: radius.pill },
  options: { flex: 1, flexDirection: 'row' },
  button: {
    ...shadow.card,
    position: 'absolute',
    top: 0,
    bottom: 0,
    borderRadius: radius.pill,
    backgroundColor: colors.white,
  },
  option: { flex: 1, alignItems: 'center', justifyContent: 'center', borderRadius: radius.pill },
  label: { fontFamily: font.BOLD, fontSize: font.small },
  darkButton: { backgroundColor: colors.richBlack },
  whiteLabel: { color: colors.white },
  chosenLabel: { color: colors.richBlack },
});
