import type { RiderMetrics } from '@/core/api/records/metrics';
import {
  addVectors,
  averageVector,
  rotatePointAroundOrigin,
  subVectors,
  type Vector,
  vectorDirectionDegrees,
  vectorsDistance,
} from '../geometry';
import { poseFigure } from '../pivots';
import { type Places, setElementNewPosition, setTransform, transformStep } from '../svgEditing';
import { backViewTemplate } from './backViewTemplate';
import { colorFigure, drawnAngle } from './grading';

const sides = ['left', 'right'] as const;
type Side = (typeof sides)[number];
type PairedPivot = `${Side}-${'shoulder' | 'arm' | 'hip' | 'knee' | 'foot'}-pivot`;

/** The knees come before the ankles, which hang from where the knees have landed. */
const limbPairs = [
  { drop: 'elbowDrop', limb: 'arm', parent: 'shoulder', end: 'arm' },
  { drop: 'kneeDrop', limb: 'upper-leg', parent: 'hip', end: 'knee' },
  { drop: 'ankleDrop', limb: 'foot', parent: 'knee', end: 'foot' },
] as const;

type Limb = { templateEnd: Vector; tableEnd: Vector; scaleOrigin: Vector; rotateOrigin: Vector };

/** Puts the two ends on one tilted line, and turns and stretches each limb so that it reaches its end. */
const calculateDropAngleTransformations = (angle: number, lineLength: number, left: Limb, right: Limb) => {
  const middle = averageVector(left.tableEnd, right.tableEnd);
  const reach = ({ templateEnd, scaleOrigin, rotateOrigin }: Limb, offset: number) => {
    const newPosition = rotatePointAroundOrigin(addVectors(middle, [offset, 0]), middle, angle);
    return {
      newPosition,
      rotateDegrees: vectorDirectionDegrees(subVectors(newPosition, rotateOrigin)) - 90,
      rotateOrigin,
      scaleY: vectorsDistance(rotateOrigin, newPosition) / vectorsDistance(templateEnd, scaleOrigin),
      scaleOrigin,
      translate: subVectors(rotateOrigin, scaleOrigin),
    };
  };
  return { left: reach(left, -lineLength / 2), right: reach(right, lineLength / 2) };
};

type DropAngleTransformation = ReturnType<typeof calculateDropAngleTransformations>[Side];

const performDropAngleTransformation = (svg: string, id: string, transformation: DropAngleTransformation) => {
  const { rotateDegrees, rotateOrigin, scaleY, scaleOrigin, translate } = transformation;
  return setTransform(
    svg,
    id,
    transformStep('rotate', rotateDegrees, ...rotateOrigin),
    transformStep('translate', ...scaleOrigin),
    transformStep('scale', 1, scaleY),
    transformStep('translate', -scaleOrigin[0], -scaleOrigin[1]),
    transformStep('translate', ...translate),
  );
};

const positionViaDropAngleLines = (
  posed: string,
  templatePlaces: Places<PairedPivot>,
  tablePlaces: Places<PairedPivot>,
  metrics: RiderMetrics,
) => {
  const lineLength = 2 * vectorsDistance(templatePlaces['left-shoulder-pivot'], templatePlaces['right-shoulder-pivot']);
  const places = { ...tablePlaces };
  let svg = posed;
  for (const { drop, limb, parent, end } of limbPairs) {
    const limbOn = (side: Side): Limb => ({
      templateEnd: templatePlaces[`${side}-${end}-pivot`],
      tableEnd: tablePlaces[`${side}-${end}-pivot`],
      scaleOrigin: templatePlaces[`${side}-${parent}-pivot`],
      rotateOrigin: places[`${side}-${parent}-pivot`],
    });
    const pair = calculateDropAngleTransformations(
      -drawnAngle(metrics, drop),
      lineLength,
      limbOn('left'),
      limbOn('right'),
    );
    for (const side of sides) {
      const pivot = `${side}-${end}-pivot` as const;
      places[pivot] = pair[side].newPosition;
      svg = setElementNewPosition(svg, pivot, templatePlaces[pivot], places[pivot]);
      svg = performDropAngleTransformation(svg, `${side}-${limb}`, pair[side]);
    }
  }
  return svg;
};

const onDropLine = { rotation: 0, isPositionedViaDropAngleLine: true };

export const createBackViewSvg = ({ metrics }: { metrics: RiderMetrics }) => {
  const [shoulderDrop, hipDrop] = [drawnAngle(metrics, 'shoulderDrop'), drawnAngle(metrics, 'hipDrop')];
  const { svg, templatePlaces, places } = poseFigure(
    backViewTemplate,
    {
      'hip-pivot': { parent: null, rotation: 0 },
      'torso-pivot': { parent: 'hip-pivot', rotation: drawnAngle(metrics, 'upperBodyTilt') },
      'neck-pivot': { parent: 'torso-pivot', rotation: 0 },
      'head-pivot': { parent: 'neck-pivot', rotation: drawnAngle(metrics, 'headTilt') },
      'left-shoulder-pivot': { parent: 'torso-pivot', rotation: shoulderDrop },
      'right-shoulder-pivot': { parent: 'torso-pivot', rotation: shoulderDrop },
      'left-arm-pivot': { parent: 'left-shoulder-pivot', ...onDropLine },
      'right-arm-pivot': { parent: 'right-shoulder-pivot', ...onDropLine },
      'left-hip-pivot': { parent: 'hip-pivot', rotation: hipDrop },
      'right-hip-pivot': { parent: 'hip-pivot', rotation: hipDrop },
      'left-knee-pivot': { parent: 'left-hip-pivot', ...onDropLine },
      'right-knee-pivot': { parent: 'right-hip-pivot', ...onDropLine },
      'left-foot-pivot': { parent: 'left-knee-pivot', ...onDropLine },
      'right-foot-pivot': { parent: 'right-knee-pivot', ...onDropLine },
    },
    {
      turning: {
        head: 'head-pivot',
        torso: 'torso-pivot',
        'torso-line': 'torso-pivot',
        'left-shoulder': 'left-shoulder-pivot',
        'right-shoulder': 'right-shoulder-pivot',
        'left-shoulder-line': 'left-shoulder-pivot',
        'right-shoulder-line': 'right-shoulder-pivot',
        'left-hip-line': 'left-hip-pivot',
        'right-hip-line': 'right-hip-pivot',
      },
      following: { 'head-quality': 'neck-pivot', 'torso-quality': 'hip-pivot' },
    },
  );

  return colorFigure(positionViaDropAngleLines(svg, templatePlaces, places, metrics), metrics, Object.keys(places), {
    'neck-line': 'headTilt',
    'torso-line': 'upperBodyTilt',
    'left-shoulder-line': 'shoulderDrop',
    'right-shoulder-line': 'shoulderDrop',
    'left-arm-line': 'elbowDrop',
    'right-arm-line': 'elbowDrop',
    'left-hip-line': 'hipDrop',
    'right-hip-line': 'hipDrop',
    'left-upper-leg-line': 'kneeDrop',
    'right-upper-leg-line': 'kneeDrop',
    'left-foot-line': 'ankleDrop',
    'right-foot-line': 'ankleDrop',
  });
};
