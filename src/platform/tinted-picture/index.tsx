import { Image } from 'expo-image';
import type { TintedPictureProps } from './contract';

/** A small remote picture in one colour. Many rows show the same few, so they are kept in memory too. */
export const TintedPicture = ({ uri, color, accessibilityLabel = '', ...rest }: TintedPictureProps) => (
  <Image
    {...rest}
    source={{ uri }}
    recyclingKey={uri}
    tintColor={color}
    contentFit="contain"
    cachePolicy="memory-disk"
    accessibilityLabel={accessibilityLabel}
  />
);
