import { useState } from 'react';
import { ActivityIndicator, type ImageStyle, type StyleProp, StyleSheet, View } from 'react-native';
import { colors } from '@/core/theme';
import { CachedImage, type CachedImageProps } from '@/platform/cached-image';

type Props = {
  imageUrl: string;
  fallbackImage: CachedImageProps['source'];
  showFallbackImageWhileLoading?: boolean;
  style?: StyleProp<ImageStyle>;
};

type Loading = 'LOADING' | 'LOADED' | 'ERROR';

/** Another address starts anew. */
export const WebImage = (props: Props) => <RemotePicture key={props.imageUrl} {...props} />;

const RemotePicture = ({ imageUrl, fallbackImage, showFallbackImageWhileLoading = false, style }: Props) => {
  const [state, setState] = useState<Loading>(imageUrl ? 'LOADING' : 'ERROR');
  const showsFallback = state === 'ERROR' || (state === 'LOADING' && showFallbackImageWhileLoading);
  return (
    <View style={[styles.frame, style]}>
      {!!imageUrl && (
        <CachedImage
          source={{ uri: imageUrl, cache: 'web' }}
          onLoad={() => setState('LOADED')}
          onError={() => setState('ERROR')}
          style={[StyleSheet.absoluteFill, state !== 'LOADED' && styles.hidden]}
        />
      )}
      {showsFallback && <CachedImage source={fallbackImage} style={styles.fallback} />}
      {state === 'LOADING' && !showsFallback && <ActivityIndicator size="small" color={colors.white} />}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  // Not "display: none": some phones load nothing for a view that isn't laid out.
  hidden: { opacity: 0 },
  fallback: { width: '100%', height: '100%' },
});
