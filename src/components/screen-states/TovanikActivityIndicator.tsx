import type { ImageStyle, StyleProp } from 'react-native';
import { loaderGreen } from '@/components/icons/loaderGreen';
import { MovingPicture } from '@/platform/moving-picture';

type IndicatorSize = 'small' | 'large';

export type TovanikActivityIndicatorProps = { size?: IndicatorSize; style?: StyleProp<ImageStyle> };

const SIDES: Record<IndicatorSize, number> = { small: 50, large: 70 };

export const TovanikActivityIndicator = ({ size, style }: TovanikActivityIndicatorProps) => {
  const side = size ? SIDES[size] : 60;
  return <MovingPicture source={loaderGreen} style={[style, { width: side, height: side }]} />;
};
