import { useId } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { WebImage } from '@/components/images/WebImage';
import { colors } from '@/core/theme';
import type { PictureSource } from '@/platform/picture-file';
import { Defs, LinearGradient, Path, Rect, Stop, Svg } from '@/platform/svg';

type Props = { image?: { uri: string } | null; fallbackImage: PictureSource; style?: StyleProp<ViewStyle> };

const MASK = 'M0 263H375V243C375 243 281 263 187.5 263C93.75 263 0 243 0 243V50V263Z';
const MASK_HEIGHT = 263;
const SHADE_HEIGHT = 72;

export const CoverBackgroundImage = ({ image, fallbackImage, style }: Props) => (
  <View style={[styles.block, style]}>
    <WebImage
      imageUrl={image?.uri ?? ''}
      fallbackImage={fallbackImage}
      showFallbackImageWhileLoading
      style={StyleSheet.absoluteFill}
    />
    <Shade />
    <Svg
      width="100%"
      height={MASK_HEIGHT}
      viewBox={`0 0 375 ${MASK_HEIGHT}`}
      preserveAspectRatio="none"
      style={styles.mask}
      aria-hidden
    >
      <Path d={MASK} fill={StyleSheet.flatten(style)?.backgroundColor ?? colors.bgGreen} />
    </Svg>
  </View>
);

/** Keeps the white buttons readable on a picture of snow or sky. */
const Shade = () => {
  const id = useId();
  return (
    <Svg width="100%" height={SHADE_HEIGHT} style={styles.shade} aria-hidden>
      <Defs>
        <LinearGradient id={id} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor={colors.richBlack} stopOpacity={0.55} />
          <Stop offset="1" stopColor={colors.richBlack} stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height={SHADE_HEIGHT} fill={`url(#${id})`} />
    </Svg>
  );
};

const styles = StyleSheet.create({
  block: { width: '100%', height: 140, overflow: 'hidden', pointerEvents: 'none' },
  shade: { position: 'absolute', top: 0 },
  mask: { position: 'absolute', bottom: 0 },
});
