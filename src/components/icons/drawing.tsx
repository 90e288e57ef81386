import { memo } from 'react';
import { Path, Svg } from '@/platform/svg';
import { type DrawingProps, svgPropsFromStyles } from './svgPropsFromStyles';

type Artwork = {
  path: string;
  /** The drawing's own size, and the field its path lies on. */
  width?: number;
  height?: number;
  /** Fills any frame, whatever its proportions. */
  isElastic?: boolean;
};

const frameOf = ({ width = 24, height = 24, isElastic = false }: Artwork) => ({
  width,
  height,
  viewBox: `0 0 ${width} ${height}`,
  ...(isElastic && { preserveAspectRatio: 'none' }),
});

/** A shape painted in the colour of its style. */
export const shape = (artwork: Artwork) => {
  const frame = frameOf(artwork);
  return memo((props: DrawingProps) => (
    <Svg {...frame} aria-hidden {...svgPropsFromStyles(props)}>
      <Path d={artwork.path} />
    </Svg>
  ));
};

/** A line drawn by hand, in the stroke of its style or else in its colour. */
export const penLine = ({ penWidth = 3, ...artwork }: Artwork & { penWidth?: number }) => {
  const frame = frameOf(artwork);
  return memo((props: DrawingProps) => {
    const { fill, stroke = fill, ...rest } = svgPropsFromStyles(props);
    return (
      <Svg {...frame} aria-hidden {...rest}>
        <Path
          d={artwork.path}
          fill="none"
          stroke={stroke}
          strokeWidth={penWidth}
          strokeLinecap="round"
          strokeLinejoin="round"
          vectorEffect={artwork.isElastic ? 'non-scaling-stroke' : undefined}
        />
      </Svg>
    );
  });
};
