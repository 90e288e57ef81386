import type { RiderMetrics } from '@/core/api/records/metrics';
import { ifBad } from '../../vocabulary';
import { deg2rad, rad2deg, vectorsDistance } from '../geometry';
import { poseFigure } from '../pivots';
import { deleteSvgElement, flipSvgHorizontally, getCirclesCoordinates } from '../svgEditing';
import { colorFigure, drawnAngle } from './grading';
import { sideViewTemplate } from './sideViewTemplate';

const DEFAULT_THIGH = 45;
const FINE_HEAD_ZONE_BELOW = 16;

const leg = getCirclesCoordinates(sideViewTemplate, ['hip-pivot', 'knee-pivot', 'foot-pivot']);
const thighLength = vectorsDistance(leg['hip-pivot'], leg['knee-pivot']);
const shinLength = vectorsDistance(leg['knee-pivot'], leg['foot-pivot']);

/** How far the lower leg turns back to bring the ankle below the hip, which is where its own angle counts from. */
const turnBelowHip = (thigh: number) => rad2deg(Math.asin((Math.sin(deg2rad(thigh)) * thighLength) / shinLength));

const ifBadOrNotNumber = (value: number | undefined, fallback: number) =>
  typeof value === 'number' && !Number.isNaN(value) ? ifBad(value, fallback) : fallback;

export const createSideViewSvg = ({ metrics, isRightSide }: { metrics: RiderMetrics; isRightSide: boolean }) => {
  const side = isRightSide ? 'R' : 'L';
  const thigh = ifBadOrNotNumber(metrics[`upperLeg${side}`], DEFAULT_THIGH);
  const head = -drawnAngle(metrics, `headPitch${side}`);

  const { svg: posed, places } = poseFigure(
    sideViewTemplate,
    {
      'hip-pivot': { parent: null, rotation: 0 },
      'knee-pivot': { parent: 'hip-pivot', rotation: thigh },
      'shoulder-pivot': { parent: 'hip-pivot', rotation: -drawnAngle(metrics, `upperBodyPitch${side}`) },
      'foot-pivot': { parent: 'knee-pivot', rotation: drawnAngle(metrics, `lowerLeg${side}`) - turnBelowHip(thigh) },
      'forearm-pivot': { parent: 'shoulder-pivot', rotation: drawnAngle(metrics, `upperArmPose${side}`) },
      'neck-pivot': { parent: 'shoulder-pivot', rotation: head },
      'wrist-pivot': { parent: 'forearm-pivot', rotation: drawnAngle(metrics, `foreArmPose${side}`) },
      'head-pivot': { parent: 'neck-pivot', rotation: head },
      'toes-pivot': { parent: 'foot-pivot', rotation: 0 },
    },
    {
      turning: {
        head: 'head-pivot',
        shoulder: 'forearm-pivot',
        'shoulder-line': 'forearm-pivot',
        forearm: 'wrist-pivot',
        hip: 'knee-pivot',
        'hip-line': 'knee-pivot',
        knee: 'foot-pivot',
        torso: 'shoulder-pivot',
        'torso-line': 'shoulder-pivot',
        foot: 'toes-pivot',
      },
      following: { 'head-quality': 'neck-pivot', 'hand-quality': 'forearm-pivot', 'leg-quality': 'hip-pivot' },
    },
  );

  const colored = colorFigure(deleteSvgElement(posed, 'toes-pivot'), metrics, Object.keys(places), {
    'neck-line': `headPitch${side}`,
    'torso-line': `upperBodyPitch${side}`,
    'shoulder-line': `upperArmPose${side}`,
    'forearm-line': `foreArmPose${side}`,
    'ankle-line': `lowerLeg${side}`,
    'hip-line': null,
  });
  const isNearUpright = Math.abs(metrics[`headPitch${side}`]) < FINE_HEAD_ZONE_BELOW;
  const svg = deleteSvgElement(colored, isNearUpright ? 'head-good-coarse' : 'head-good-fine');
  return isRightSide ? flipSvgHorizontally(svg, 'left') : svg;
};
