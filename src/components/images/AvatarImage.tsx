import { type ReactElement, useState } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import type { PhotoAltSizes } from '@/core/api';
import { appWindow } from '@/platform/window';
import { BlurhashFastImage } from './BlurhashFastImage';
import { photoForSize } from './photoForSize';

export type AvatarImageProps = {
  photo?: PhotoAltSizes | null;
  size?: number;
  style?: StyleProp<ViewStyle>;
};

type Props = AvatarImageProps & { size: number; placeholder: ReactElement };

/** The round picture of a person or a horse; the placeholder where there is none or it can't be loaded. */
export const AvatarImage = ({ photo, size, style, placeholder }: Props) => {
  const uri = photo && photoForSize(photo, size, appWindow.pixelRatio);
  const [failedUri, setFailedUri] = useState<string>();
  if (!uri || uri === failedUri) return placeholder;
  return (
    <BlurhashFastImage
      // Or a reused row would show the picture from before until this one has come.
      key={uri}
      source={{ uri, cache: 'web' }}
      blurhash={photo.blurhash}
      onError={() => setFailedUri(uri)}
      style={[styles.round, { width: size, height: size, borderRadius: size / 2 }, style]}
    />
  );
};

const styles = StyleSheet.create({ round: { overflow: 'hidden' } });
