import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from '@/platform/safe-area';

type Props = { scrollOffsetY: Animated.Value; style?: StyleProp<ViewStyle> };

/** Grows behind the status bar as far as the page has moved up under it. */
export const StickyStatusBarBackground = ({ scrollOffsetY, style }: Props) => {
  const { top } = useSafeAreaInsets();
  if (top === 0) return null;
  const scaleY = scrollOffsetY.interpolate({ inputRange: [0, top], outputRange: [0, 1], extrapolate: 'clamp' });
  return (
    <Animated.View pointerEvents="none" style={[styles.strip, { height: top }, style, { transform: [{ scaleY }] }]} />
  );
};

/** For the scroll view under the strip. */
export const handleStickyScroll = (scrollOffsetY: Animated.Value) =>
  Animated.event<NativeSyntheticEvent<NativeScrollEvent>>([{ nativeEvent: { contentOffset: { y: scrollOffsetY } } }], {
    useNativeDriver: false,
  });

const styles = StyleSheet.create({
  strip: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    transformOrigin: 'top',
    backgroundColor: '#ffffff',
  },
});
