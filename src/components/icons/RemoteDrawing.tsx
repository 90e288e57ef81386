import { memo, type ReactNode, useState } from 'react';
import type { DimensionValue, ImageStyle } from 'react-native';
import { TintedPicture } from '@/platform/tinted-picture';
import { type DrawingProps, svgPropsFromStyles } from './svgPropsFromStyles';

type Props = Pick<DrawingProps, 'style' | 'fill' | 'width' | 'height' | 'accessibilityLabel'> & {
  uri: string;
  /** Stands in for a drawing that can't be loaded. */
  fallback?: ReactNode;
};

/** A drawing from the server is outside input: it is shown as a tinted picture, never as markup of the app. */
export const RemoteDrawing = memo(function RemoteDrawing({ uri, fallback, accessibilityLabel, ...props }: Props) {
  const { fill, width = 24, height = 24, style } = svgPropsFromStyles(props);
  const [failedUri, setFailedUri] = useState<string>();
  if (fallback && uri === failedUri) return fallback;
  return (
    <TintedPicture
      uri={uri}
      color={typeof fill === 'string' ? fill : undefined}
      onError={() => setFailedUri(uri)}
      accessibilityLabel={accessibilityLabel}
      style={[style as ImageStyle, { width: width as DimensionValue, height: height as DimensionValue }]}
    />
  );
});
