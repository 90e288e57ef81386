import { useMemo } from 'react';
import { createHorseHeadSvg } from './figures/horseHead';
import { type FigureProps, SvgText } from './figures/SvgText';

/** 288 by 288 unless it is given a size. */
export const HorseHeadFigure = ({ headAngle, ...props }: FigureProps & { headAngle: number }) => {
  const xml = useMemo(() => createHorseHeadSvg(headAngle), [headAngle]);
  return <SvgText xml={xml} {...props} />;
};

HorseHeadFigure.ASPECT_RATIO = 1;
