import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import type { BlurhashViewProps, CachedImageProps, ImageAddress } from './contract';
import { useLoadStart } from './loadStart';

export type { CachedImageProps, ImageAddress } from './contract';

const FITS: Record<NonNullable<CachedImageProps['resizeMode']>, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

/** The phone's disk cache knows no headers: such a picture is kept for one run of the app only. */
const policyOf = (source: CachedImageProps['source']) =>
  typeof source !== 'number' && source.cache === 'web' ? 'memory' : 'disk';

const addressOf = (source: CachedImageProps['source']) => (typeof source === 'number' ? source : { uri: source.uri });

const ownSize = (source: CachedImageProps['source']) =>
  typeof source === 'number' || source.width === undefined ? null : { width: source.width, height: source.height };

export const CachedImage = ({
  source,
  resizeMode = 'cover',
  style: ownStyle,
  children,
  testID,
  ...rest
}: CachedImageProps) => {
  const style = [ownSize(source), ownStyle];
  useLoadStart(typeof source === 'number' ? source : source.uri, rest.onLoadStart);
  const picture: ImageProps = {
    ...rest,
    source: addressOf(source),
    // Without one it is an ornament, which screen readers leave out.
    accessibilityLabel: rest.accessibilityLabel ?? '',
    contentFit: FITS[resizeMode],
    cachePolicy: policyOf(source),
    // Screens let some pictures load out of sight.
    loading: 'eager',
  };
  if (!children) return <Image {...picture} style={style} testID={testID} />;
  return (
    <View style={[style, styles.clipped]} testID={testID}>
      <Image {...picture} style={StyleSheet.absoluteFill} />
      {children}
    </View>
  );
};

/** The blurred sketch that stands in until a picture has loaded; without a hash it draws nothing. */
export const BlurhashView = ({ hash, style }: BlurhashViewProps) =>
  hash ? <Image source={{ blurhash: hash }} contentFit="fill" accessibilityLabel="" style={style} /> : null;

/** False when one of them could not be fetched. */
export const preloadImages = (sources: ImageAddress[]) => Image.prefetch(sources.map(({ uri }) => uri));

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
