import { SvgText } from '../figures/SvgText';
import { getSvgViewboxSize } from '../figures/svgEditing';

/** A figure as high as its width asks for. `roomLeft` widens its frame, in the figure's own units. */
export const FittedFigure = ({ xml, width, roomLeft = 0 }: { xml: string; width: number; roomLeft?: number }) => {
  const size = getSvgViewboxSize(xml);
  const frameWidth = size.width + roomLeft;
  const viewBox = `${-roomLeft} 0 ${frameWidth} ${size.height}`;
  return <SvgText xml={xml} viewBox={viewBox} width={width} height={(width * size.height) / frameWidth} />;
};
