import type { HorseReinMetricKey, HorseReinMetrics } from '@/core/api/records/metrics';
import { formatSignedAngle, formatUnsignedAngle } from './angleTexts';

export const HorseHeadThresholds = { HEAD_BEHIND_THRESHOLD: -5, HEAD_POKING_NOSE_THRESHOLD: 25 } as const;

export type LegFigureType = 'elbow-knee' | 'knee-bend' | 'stifle-hock' | 'hock-bend';

/** `value` is what a text shows, `middle` its place on the scale. */
type HorseMetricReading = { value: number; middle: number; min?: number; max?: number };

type Measure = {
  /** An average has a place on the scale; a range lies between two. */
  kind: 'average' | 'range';
  fields: readonly HorseReinMetricKey[];
  scale: readonly [from: number, to: number];
  goodRange?: readonly [from: number, to: number];
  /** None unless all the fields were measured. */
  read(measured: HorseReinMetrics | undefined): HorseMetricReading | undefined;
  format(value: number): string;
};

const reading = <Field extends HorseReinMetricKey>(
  fields: Field[],
  formula: (numbers: Record<Field, number>) => HorseMetricReading,
) => {
  const isComplete = (measured?: HorseReinMetrics): measured is Record<Field, number> =>
    fields.every((field) => typeof measured?.[field] === 'number');
  return { fields, read: (measured?: HorseReinMetrics) => (isComplete(measured) ? formula(measured) : undefined) };
};

const carriage = (part: 'head' | 'neck' | 'jowl', scale: Measure['scale'], goodRange?: Measure['scale']): Measure => ({
  kind: 'average',
  scale,
  goodRange,
  format: formatSignedAngle,
  ...reading([`${part}Avg`, `${part}Min`, `${part}Max`], (angles) => ({
    value: angles[`${part}Avg`],
    middle: angles[`${part}Avg`],
    min: angles[`${part}Min`],
    max: angles[`${part}Max`],
  })),
});

const swing = (bone: 'elbowKnee' | 'stifleHock'): Measure => ({
  kind: 'range',
  scale: [-90, 90],
  format: formatUnsignedAngle,
  ...reading([`${bone}Extension`, `${bone}Flexion`], (angles) => {
    const [min, max] = [angles[`${bone}Flexion`], angles[`${bone}Extension`]];
    return { value: max - min, middle: (max + min) / 2, min, max };
  }),
});

/** Measured inside the joint, shown round its outside. */
const bend = (field: 'kneeBend' | 'hockBend'): Measure => ({
  kind: 'average',
  scale: [180, 360],
  format: formatUnsignedAngle,
  ...reading([field], (angles) => ({ value: 360 - angles[field], middle: 360 - angles[field] })),
});

const { HEAD_BEHIND_THRESHOLD, HEAD_POKING_NOSE_THRESHOLD } = HorseHeadThresholds;

/** In the order in which they are shown. `texts` is the scope of a metric's TITLE and MESSAGE. */
export const horseMetricTable = {
  HEAD: {
    texts: 'Marnfeld.RESULT.HORSE.HEAD.ANGLE',
    valueName: 'Marnfeld.RESULT.HORSE.AVG_ANGLE',
    figureType: 'head',
    ...carriage('head', [-90, 90], [HEAD_BEHIND_THRESHOLD, HEAD_POKING_NOSE_THRESHOLD]),
  },
  NECK: {
    texts: 'Marnfeld.RESULT.HORSE.NECK',
    valueName: 'Marnfeld.RESULT.HORSE.AVG_ANGLE',
    figureType: 'neck',
    ...carriage('neck', [-90, 90]),
  },
  JOWL: {
    texts: 'Marnfeld.RESULT.HORSE.JOWL',
    valueName: 'Marnfeld.RESULT.HORSE.AVG_ANGLE',
    figureType: 'jowl',
    ...carriage('jowl', [0, 180], [90, 180]),
  },
  ELBOW_KNEE: {
    texts: 'Marnfeld.RESULT.HORSE.ELBOW_KNEE',
    valueName: 'Marnfeld.RESULT.HORSE.RANGE',
    figureType: 'elbow-knee',
    ...swing('elbowKnee'),
  },
  KNEE_BEND: {
    texts: 'Marnfeld.RESULT.HORSE.KNEE_BEND',
    valueName: 'Marnfeld.RESULT.HORSE.AVG_KNEE_BEND_ANGLE',
    figureType: 'knee-bend',
    ...bend('kneeBend'),
  },
  STIFLE_HOCK: {
    texts: 'Marnfeld.RESULT.HORSE.STIFLE_HOCK',
    valueName: 'Marnfeld.RESULT.HORSE.RANGE',
    figureType: 'stifle-hock',
    ...swing('stifleHock'),
  },
  HOCK_BEND: {
    texts: 'Marnfeld.RESULT.HORSE.HOCK_BEND',
    valueName: 'Marnfeld.RESULT.HORSE.AVG_ANGLE',
    figureType: 'hock-bend',
    ...bend('hockBend'),
  },
} as const;

export type HorseMetricId = keyof typeof horseMetricTable;

/** Each with an angle that shows it. */
export const headPositions = [
  { share: 'behindFraction', headAngle: -20, label: 'Marnfeld.RESULT.HORSE.HEAD.TIME.BEHIND' },
  { share: 'goodFraction', headAngle: 0, label: 'Marnfeld.RESULT.HORSE.HEAD.TIME.GOOD' },
  { share: 'frontFraction', headAngle: 40, label: 'Marnfeld.RESULT.HORSE.HEAD.TIME.FRONT' },
] as const;
