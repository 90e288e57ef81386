import { useMemo } from 'react';
import { Orientation, type RiderMetrics } from '@/core/api/records/metrics';
import { createBackViewSvg } from './figures/rider/backView';
import { RIDER_SIZE } from './figures/rider/drawing';
import { createSideViewSvg } from './figures/rider/sideView';
import { type FigureProps, SvgText } from './figures/SvgText';

type Props = FigureProps & { facing: Orientation; metrics: RiderMetrics };

const createRiderSvg = (facing: Orientation, metrics: RiderMetrics) => {
  if (facing === Orientation.BACK) return createBackViewSvg({ metrics });
  if (facing !== Orientation.LEFT && facing !== Orientation.RIGHT) throw new Error('Uknown facing mode');
  return createSideViewSvg({ metrics, isRightSide: facing === Orientation.RIGHT });
};

/** 302 by 380 unless it is given a size. */
export const RiderFigure = ({ facing, metrics, ...props }: Props) => {
  const xml = useMemo(() => createRiderSvg(facing, metrics), [facing, metrics]);
  return <SvgText xml={xml} {...props} />;
};

RiderFigure.ASPECT_RATIO = RIDER_SIZE.width / RIDER_SIZE.height;
