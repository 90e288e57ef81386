import { StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import type { HorseReinMetrics } from '@/core/api/records/metrics';
import { LinearGradient } from '@/platform/linear-gradient';
import { FittedFigure } from '../horse-figures/FittedFigure';
import type { LegFigureType } from '../horse-figures/horseMetricTable';
import { createLegSvg } from '../horse-figures/legs/createLegSvg';
import { CARD_COLOR } from './sectionLook';

type Props = { figureType: LegFigureType; measured: HorseReinMetrics; compared?: HorseReinMetrics; width: number };

/** The rearmost hoof of a usual stride reaches out of the figure's frame. */
const hoofRoom: Partial<Record<LegFigureType, number>> = { 'elbow-knee': 52, 'stifle-hock': 16 };

/** For a grey card. */
export const HorseLegFigure = ({ figureType, measured, compared, width }: Props) => (
  <View style={styles.figure}>
    <FittedFigure xml={createLegSvg(figureType, measured, compared)} width={width} roomLeft={hoofRoom[figureType]} />
    <LinearGradient colors={[CARD_COLOR, `${CARD_COLOR}00`]} style={[styles.fade, { height: compared ? 22 : 40 }]} />
  </View>
);

const styles = StyleSheet.create({
  figure: { marginTop: space.small },
  // The body runs out of the top of the figure.
  fade: { position: 'absolute', top: -1, left: 0, right: 0 },
});
