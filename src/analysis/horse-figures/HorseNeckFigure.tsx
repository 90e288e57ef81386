import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SvgText } from '../figures/SvgText';
import { getSvgViewboxSize } from '../figures/svgEditing';
import { createHorseNeckSvg, type NeckFigure } from './createHorseNeckSvg';
import { HEADROOM } from './toolkit';

/** Takes the room of the figure's frame, and lets the ears of a raised head stand above it uncut. */
export const HorseNeckFigure = ({ figureType, current, compare, width }: NeckFigure & { width: number }) => {
  const { neckAngle, jowlAngle } = current;
  const [hasCompare, comparedNeck, comparedJowl] = [!!compare, compare?.neckAngle, compare?.jowlAngle];
  const xml = useMemo(
    () =>
      createHorseNeckSvg({
        figureType,
        current: { neckAngle, jowlAngle },
        compare: hasCompare ? { neckAngle: comparedNeck, jowlAngle: comparedJowl } : null,
      }),
    [figureType, neckAngle, jowlAngle, hasCompare, comparedNeck, comparedJowl],
  );
  const size = getSvgViewboxSize(xml);
  const [height, headroom] = [(width * size.height) / size.width, (width * HEADROOM) / size.width];
  return (
    <View style={[styles.frame, { width, height: height + headroom, marginTop: -headroom }]}>
      <SvgText xml={xml} width={width} height={height + 2 * headroom} style={styles.drawing} />
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { overflow: 'hidden', pointerEvents: 'none' },
  drawing: { position: 'absolute', top: 0 },
});
