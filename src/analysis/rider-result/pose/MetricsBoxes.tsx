import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { FormattedText } from '@/components/cards/FormattedText';
import { radius, shadow, space, text } from '@/components/design';
import { Orientation, type RiderAngleKey, type RiderMetrics } from '@/core/api/records/metrics';
import { colors } from '@/core/theme';
import { getAngleLabel, riderAngles } from '../../riderMetrics';
import { idealAngleLine, yourAngleLine } from '../angleTexts';
import { look } from '../look';

/** The gaps above them put the boxes beside their body parts on a figure of the default size. */
type Column = [key: RiderAngleKey, gap: number][];

const armColumn = (side: 'L' | 'R'): Column => [
  [`upperArmPose${side}`, 40],
  [`foreArmPose${side}`, 118],
];

const bodyColumn = (side: 'L' | 'R'): Column => [
  [`headPitch${side}`, 0],
  [`upperBodyPitch${side}`, 34],
  [`lowerLeg${side}`, 112],
];

const columns: Record<Orientation, [left: Column, right: Column]> = {
  [Orientation.LEFT]: [armColumn('L'), bodyColumn('L')],
  [Orientation.RIGHT]: [bodyColumn('R'), armColumn('R')],
  [Orientation.BACK]: [
    [
      ['shoulderDrop', 40],
      ['elbowDrop', 58],
      ['kneeDrop', 20],
    ],
    [
      ['headTilt', 0],
      ['upperBodyTilt', 6],
      ['hipDrop', 42],
      ['ankleDrop', 80],
    ],
  ],
};

/** Below this width a long name would lie over the figure's joints. */
const ROOMY_WINDOW = 360;

/** Lies over the whole of the view that holds the figure. */
export const MetricsBoxes = ({ facing, metrics }: { facing: Orientation; metrics: RiderMetrics }) => {
  const isTight = useWindowDimensions().width < ROOMY_WINDOW;
  const [left, right] = columns[facing].map((column) =>
    column.map(([key, gap]) => <MetricBox key={key} angleKey={key} angle={metrics[key]} gap={gap} isTight={isTight} />),
  );
  return (
    <View style={[styles.overlay, isTight && styles.tightOverlay]}>
      <View style={styles.left}>{left}</View>
      <View style={styles.right}>{right}</View>
    </View>
  );
};

type BoxProps = { angleKey: RiderAngleKey; angle: number; gap: number; isTight: boolean };

const MetricBox = ({ angleKey, angle, gap, isTight }: BoxProps) => (
  <View accessible testID={angleKey} style={[styles.box, isTight && styles.tightBox, { marginTop: gap }]}>
    <Text style={[styles.line, look.bold, isTight && styles.tightName]}>{getAngleLabel(angleKey)}</Text>
    <FormattedText style={styles.line} strongStyle={look.bold}>
      {yourAngleLine(angle)}
    </FormattedText>
    <FormattedText style={styles.line} strongStyle={look.bold}>
      {idealAngleLine(riderAngles[angleKey])}
    </FormattedText>
  </View>
);

const styles = StyleSheet.create({
  overlay: {
    position: 'absolute',
    top: space.xLarge,
    left: space.small,
    right: space.small,
    flexDirection: 'row',
    justifyContent: 'space-between',
    pointerEvents: 'none',
  },
  left: { alignItems: 'flex-start' },
  right: { alignItems: 'flex-end' },
  box: {
    ...shadow.card,
    minWidth: 72,
    paddingVertical: 5,
    paddingHorizontal: 6,
    borderRadius: radius.small,
    backgroundColor: colors.white,
  },
  line: { ...text.caption, fontSize: 11, lineHeight: 15 },
  tightOverlay: { left: 2, right: 2 },
  tightBox: { minWidth: 64, paddingHorizontal: 4 },
  tightName: { fontSize: 10 },
});
