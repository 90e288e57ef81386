import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { text } from '@/components/design';
import type { HorseReinMetrics } from '@/core/api/records/metrics';
import type { NeckFigureType } from './horse-figures/createHorseNeckSvg';
import { createHorseSvg } from './horse-figures/createHorseSvg';
import { FittedFigure } from './horse-figures/FittedFigure';
import { HorseMovieNativeView } from './horse-figures/HorseMovieNativeView';
import { HorseNeckFigure } from './horse-figures/HorseNeckFigure';
import type { LegFigureType } from './horse-figures/horseMetricTable';
import { createLegSvg } from './horse-figures/legs/createLegSvg';
import { horsePaces } from './vocabulary';

const WIDTH = 240;

const Cell = ({ name, children }: { name: string; children: ReactNode }) => (
  <View>
    <View style={styles.card}>{children}</View>
    <Text style={text.caption}>{name}</Text>
  </View>
);

const Sheet = ({ figures }: { figures: [name: string, xml: string][] }) => (
  <View style={styles.sheet}>
    {figures.map(([name, xml]) => (
      <Cell key={name} name={name}>
        <FittedFigure xml={xml} width={WIDTH} />
      </Cell>
    ))}
  </View>
);

const nameOf = (angles: object) => Object.values(angles).join(', ') || 'default';

const necks = (figureType: NeckFigureType, ...neckAndJowl: string[]) => {
  const poses = neckAndJowl
    .map((pair) => pair.split(' ').map(Number))
    .map(([neckAngle, jowlAngle]) => ({ neckAngle, jowlAngle }));
  return (
    <View style={styles.sheet}>
      {[{}, ...poses].map((current) => (
        <Cell key={nameOf(current)} name={nameOf(current)}>
          <View style={styles.headroom} />
          <HorseNeckFigure figureType={figureType} current={current} width={WIDTH} />
        </Cell>
      ))}
      <Cell name="compared">
        <View style={styles.headroom} />
        <HorseNeckFigure figureType={figureType} current={{ neckAngle: 30 }} compare={poses.at(-1)} width={WIDTH} />
      </Cell>
    </View>
  );
};

const legs = (figureType: LegFigureType, ...poses: HorseReinMetrics[]) => {
  const singles = [{}, ...poses].map((pose): [string, string] => [nameOf(pose), createLegSvg(figureType, pose)]);
  return <Sheet figures={[...singles, ['compared', createLegSvg(figureType, {}, poses.at(-1))]]} />;
};

/** For the gallery: every figure in its default pose, at the extremes of its angles, and compared. */
export const pieces = {
  head: () => <Sheet figures={[0, -45, -20, 12, 40, 75].map((angle) => [String(angle), createHorseSvg(angle)])} />,
  neck: () => necks('neck', '-35 140', '45 95', '60 70', '15 100'),
  jowl: () => necks('jowl', '25 50', '45 130', '0 150', '40 89'),
  'elbow-knee': () =>
    legs(
      'elbow-knee',
      { elbowKneeFlexion: -10, elbowKneeExtension: 15 },
      { elbowKneeFlexion: -50, elbowKneeExtension: 85 },
      { elbowKneeFlexion: -25, elbowKneeExtension: 60, kneeFetlockFlexion: -80, kneeFetlockExtension: 25 },
      { elbowKneeFlexion: -22, elbowKneeExtension: 40 },
    ),
  'knee-bend': () => legs('knee-bend', ...[30, 60, 170, 120].map((kneeBend) => ({ kneeBend }))),
  'stifle-hock': () =>
    legs(
      'stifle-hock',
      { stifleHockFlexion: -25, stifleHockExtension: -10 },
      { stifleHockFlexion: -75, stifleHockExtension: 35 },
      { stifleHockFlexion: -65, stifleHockExtension: -20 },
      { stifleHockFlexion: -45, stifleHockExtension: 12 },
    ),
  'hock-bend': () => legs('hock-bend', ...[60, 90, 175, 140].map((hockBend) => ({ hockBend }))),
  strides: () => (
    <View style={styles.sheet}>
      {horsePaces.map((gait) => (
        <Cell key={gait} name={gait}>
          <HorseMovieNativeView
            gait={gait}
            metrics={{ rein: 'left', left: { strideSeconds: 1 } }}
            style={styles.movie}
          />
        </Cell>
      ))}
    </View>
  ),
};

const styles = StyleSheet.create({
  sheet: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  card: { borderRadius: 15, overflow: 'hidden', backgroundColor: '#F6F6F6' },
  headroom: { height: 24 },
  movie: { width: 358, height: 160 },
});
