import { useMemo } from 'react';
import { Orientation, type RiderMetrics } from '@/core/api/records/metrics';
import { createBackViewSvg } from './figures/rider/backView';
import { RIDER_SIZE, removeHorse } from './figures/rider/drawing';
import { createSideViewSvg } from './figures/rider/sideView';
import { type FigureProps, SvgText } from './figures/SvgText';

type Props = FigureProps & {
  facing: Orientation;
  metrics: RiderMetrics;
  /** For figures that stand so close that they overlap. */
  isNarrow?: boolean;
};

const createRiderSvg = (facing: Orientation, metrics: RiderMetrics) => {
  if (facing === Orientation.BACK) return createBackViewSvg({ metrics });
  if (facing !== Orientation.LEFT && facing !== Orientation.RIGHT) throw new Error('Uknown facing mode');
  return createSideViewSvg({ metrics, isRightSide: facing === Orientation.RIGHT });
};

/** 302 by 380 unless it is given a size. */
export const RiderFigure = ({ facing, metrics, isNarrow = false, ...props }: Props) => {
  const xml = useMemo(() => {
    const svg = createRiderSvg(facing, metrics);
    return isNarrow ? removeHorse(svg) : svg;
  }, [facing, metrics, isNarrow]);
  return <SvgText xml={xml} {...props} />;
};

RiderFigure.ASPECT_RATIO = RIDER_SIZE.width / RIDER_SIZE.height;
