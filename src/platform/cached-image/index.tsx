import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { whenInFront } from '../app-state/whenInFront';
import type { BlurhashViewProps, CachedImageProps, ImageAddress } from './contract';

export type { CachedImageProps, ImageAddress } from './contract';

const FITS: Record<NonNullable<CachedImageProps['resizeMode']>, ImageContentFit> = {
  cover: 'cover',
  contain: 'contain',
  stretch: 'fill',
  center: 'none',
};

/** The phone's cache knows no headers: such a picture is kept for the day, and asked for anew on the next. */
const cachingOf = ({ uri, cache }: ImageAddress): ImageProps =>
  cache === 'web'
    ? { source: { uri, cacheKey: `${uri} ${new Date().toDateString()}` }, cachePolicy: 'memory-disk' }
    : { source: { uri }, cachePolicy: 'disk' };

const PAUSE_BEFORE_SECOND_TRY_MS = 1000;

/** An iPhone breaks off what is loading when the app is left. Nobody asked again, so a placeholder stayed for good. */
const useSecondTry = ({ source: { uri }, onLoad, onError, onLoadEnd }: CachedImageProps) => {
  const [retriedUri, setRetriedUri] = useState<string>();
  const isSecondTry = uri === retriedUri;
  const tellOfFailure = () => {
    onError?.();
    onLoadEnd?.();
  };
  const tryAgain = () => whenInFront(() => setTimeout(() => setRetriedUri(uri), PAUSE_BEFORE_SECOND_TRY_MS));
  const listeners = {
    onLoad: () => {
      onLoad?.();
      onLoadEnd?.();
    },
    onError: isSecondTry ? tellOfFailure : tryAgain,
  };
  return { key: String(isSecondTry), listeners };
};

export const CachedImage = (props: CachedImageProps) => {
  const { source, resizeMode = 'cover', style: ownStyle, children, testID, onLoadEnd, ...rest } = props;
  const { key, listeners } = useSecondTry(props);
  const { width, height } = source;
  const style = [{ width, height }, ownStyle];
  const picture: ImageProps = {
    ...rest,
    ...listeners,
    ...cachingOf(source),
    // Without one it is an ornament, which screen readers leave out.
    accessibilityLabel: rest.accessibilityLabel ?? '',
    contentFit: FITS[resizeMode],
    // Screens let some pictures load out of sight.
    loading: 'eager',
  };
  if (!children) return <Image key={key} {...picture} style={style} testID={testID} />;
  return (
    <View style={[style, styles.clipped]} testID={testID}>
      <Image key={key} {...picture} style={StyleSheet.absoluteFill} />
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
