import { useMemo } from 'react';
import { type FigureProps, SvgText } from '../figures/SvgText';
import { createHorseSvg, HEIGHT, WIDTH } from './createHorseSvg';

/** Head and neck before a gauge, graded by the head's angle. */
export const HorseFigure = ({ headAngle, ...props }: FigureProps & { headAngle: number }) => {
  const xml = useMemo(() => createHorseSvg(headAngle), [headAngle]);
  return <SvgText xml={xml} {...props} />;
};

HorseFigure.WIDTH = WIDTH;
HorseFigure.HEIGHT = HEIGHT;
HorseFigure.ASPECT_RATIO = WIDTH / HEIGHT;
