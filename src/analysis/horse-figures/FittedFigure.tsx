import { SvgText } from '../figures/SvgText';
import { getSvgViewboxSize } from '../figures/svgEditing';

/** A figure as high as its width asks for. */
export const FittedFigure = ({ xml, width }: { xml: string; width: number }) => {
  const size = getSvgViewboxSize(xml);
  return <SvgText xml={xml} width={width} height={(width * size.height) / size.width} />;
};
