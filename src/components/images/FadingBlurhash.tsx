import { Animated, type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { BlurhashView } from '@/platform/cached-image';

type Props = { hash?: string | null; opacity: Animated.Value; style?: StyleProp<ImageStyle> };

export const FadingBlurhash = ({ hash, opacity, style }: Props) => (
  <Animated.View style={[StyleSheet.absoluteFill, styles.layer, { opacity }]}>
    <BlurhashView hash={hash} style={[StyleSheet.absoluteFill, style]} />
  </Animated.View>
);

const styles = StyleSheet.create({ layer: { pointerEvents: 'none' } });
