import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CachedImage, type CachedImageProps } from '@/platform/cached-image';
import { FadingBlurhash } from './FadingBlurhash';
import { useFadeAway } from './useFadeAway';

type Props = Omit<CachedImageProps, 'style'> & {
  blurhash?: string | null;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
  blurhashStyle?: StyleProp<ImageStyle>;
};

/** A picture under its blurred sketch, which fades away when the loading has ended, also without success. */
export const BlurhashFastImage = ({ blurhash, style, imageStyle, blurhashStyle, onLoadEnd, ...image }: Props) => {
  const { opacity, isGone, fadeAway } = useFadeAway();
  const endLoading = () => {
    fadeAway();
    onLoadEnd?.();
  };
  return (
    <View style={style}>
      <CachedImage {...image} onLoadEnd={endLoading} style={[StyleSheet.absoluteFill, imageStyle]} />
      {!isGone && <FadingBlurhash hash={blurhash} opacity={opacity} style={blurhashStyle} />}
    </View>
  );
};
