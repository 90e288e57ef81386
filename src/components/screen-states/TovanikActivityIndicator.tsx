import type { ImageStyle, StyleProp } from 'react-native';
import { loaderGreen } from '@/components/icons/pictures';
import { CachedImage } from '@/platform/cached-image';

export type IndicatorSize = 'small' | 'large';

export type TovanikActivityIndicatorProps = { size?: IndicatorSize; style?: StyleProp<ImageStyle> };

const SIDES: Record<IndicatorSize, number> = { small: 50, large: 70 };

export const TovanikActivityIndicator = ({ size, style }: TovanikActivityIndicatorProps) => {
  const side = size ? SIDES[size] : 60;
  return <CachedImage source={loaderGreen} resizeMode="contain" style={[style, { width: side, height: side }]} />;
};
