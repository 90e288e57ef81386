import { useId } from 'react';
import { StyleSheet } from 'react-native';
import { colors } from '@/core/theme';
import { ClipPath, Defs, G, Path, Rect, Svg } from '@/platform/svg';
import type { Size } from '@/platform/window';
import { constructClipPath } from './constructClipPath';
import type { Highlight } from './holeOf';

type Props = { highlight: Highlight; size: Size; panel: { top: number; height: number } };

/** The window under a shade, with the hint's ground, all but the highlighted view. */
export const DimmedWindow = ({ highlight, size, panel }: Props) => {
  const id = useId();
  return (
    <Svg {...size} style={StyleSheet.absoluteFill} aria-hidden>
      <Defs>
        <ClipPath id={id}>
          <Path d={constructClipPath(highlight, size)} clipRule="evenodd" />
        </ClipPath>
      </Defs>
      <G clipPath={`url(#${id})`}>
        <Rect {...size} fill={colors.black} fillOpacity={0.7} />
        <Rect y={panel.top} width={size.width} height={panel.height} rx={6} fill={colors.deepGreen} fillOpacity={0.9} />
      </G>
    </Svg>
  );
};
