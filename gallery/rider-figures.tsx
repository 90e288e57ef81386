import { StyleSheet, Text, View } from 'react-native';
import { HorseHeadFigure } from '@/analysis/HorseHeadFigure';
import { RiderFigure } from '@/analysis/RiderFigure';
import { riderAngleKeys, riderAngles } from '@/analysis/riderMetrics';
import { measuredOnly } from '@/analysis/riderMetrics.testing';
import { text } from '@/components/design';
import type { Orientation, RiderMetrics } from '@/core/api/records/metrics';
import { colors } from '@/core/theme';

type Pose = Partial<RiderMetrics>;

const unmeasured = measuredOnly();
const ideal = Object.fromEntries(riderAngleKeys.map((key) => [key, riderAngles[key].singleIdealAngle ?? 0]));
const wellSeated = { ...unmeasured, ...ideal, upperArmPoseL: 15, foreArmPoseL: 70 };

const extremes = (limits: Partial<Record<keyof RiderMetrics, [number, number]>>): Pose[] =>
  Object.entries(limits).flatMap(([key, angles]) => angles.map((angle) => ({ [key]: angle })));

const fromTheSide = extremes({
  headPitchL: [-35, 40],
  upperBodyPitchL: [-25, 40],
  upperArmPoseL: [-25, 80],
  foreArmPoseL: [10, 125],
  upperLegL: [20, 75],
  lowerLegL: [-30, 35],
});

const fromBehind = extremes({
  headTilt: [-30, 30],
  upperBodyTilt: [-20, 20],
  shoulderDrop: [-18, 18],
  hipDrop: [-15, 15],
  elbowDrop: [-15, 15],
  kneeDrop: [-12, 12],
  ankleDrop: [-12, 12],
});

const Sheet = ({ facing, poses }: { facing: Orientation; poses: Pose[] }) => (
  <View style={styles.sheet}>
    <View style={styles.cell}>
      <RiderFigure facing={facing} metrics={unmeasured} />
      <Text style={text.caption}>not measured</Text>
    </View>
    {[{}, ...poses].map((pose) => {
      const name = Object.entries(pose).flat().join(' ') || 'well seated';
      return (
        <View key={name} style={styles.cell}>
          <RiderFigure facing={facing} metrics={{ ...wellSeated, ...pose }} />
          <Text style={text.caption}>{name}</Text>
        </View>
      );
    })}
  </View>
);

export const pieces = {
  side: () => <Sheet facing="left" poses={fromTheSide} />,
  back: () => <Sheet facing="back" poses={fromBehind} />,
  'horse head': () => (
    <View style={styles.sheet}>
      {[-31, -20, 0, 40, 90].map((angle) => (
        <HorseHeadFigure key={angle} headAngle={angle} />
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', backgroundColor: colors.velor.gray },
  cell: { alignItems: 'center' },
});
