import { Image, type ImageStyle, type StyleProp } from 'react-native';
import type { PictureSource } from '../picture-file';

type Props = { source: PictureSource; style?: StyleProp<ImageStyle> };

/** A GIF file that the app carries. The start shows one, so it does without the large library of other pictures. */
export const MovingPicture = ({ source, style }: Props) => <Image source={source} resizeMode="contain" style={style} />;
