import { Image, type ImageStyle } from 'expo-image';
import type { StyleProp } from 'react-native';
import type { PictureSource } from '../picture-file';

type Props = { source: PictureSource; style?: StyleProp<ImageStyle> };

/** A GIF file that the app carries. */
export const MovingPicture = ({ source, style }: Props) => <Image source={source} contentFit="contain" style={style} />;
