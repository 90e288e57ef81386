import { type ImageStyle, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Video, type VideoProps } from '@/platform/video';
import { FadingBlurhash } from './FadingBlurhash';
import { useFadeAway } from './useFadeAway';

type Props = Omit<VideoProps, 'onFirstPicture'> & {
  blurhash?: string;
  videoStyle?: StyleProp<ViewStyle>;
  blurhashStyle?: StyleProp<ImageStyle>;
};

/** A video under its blurred sketch, which fades away when the first picture is there. */
export const BlurhashVideo = ({ blurhash, style, videoStyle, blurhashStyle, ...video }: Props) => {
  const { opacity, isGone, fadeAway } = useFadeAway();
  return (
    <View style={style}>
      <Video {...video} onFirstPicture={fadeAway} style={[StyleSheet.absoluteFill, videoStyle]} />
      {!isGone && <FadingBlurhash hash={blurhash} opacity={opacity} style={blurhashStyle} />}
    </View>
  );
};
