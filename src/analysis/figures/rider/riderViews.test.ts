import type { RiderMetrics } from '@/core/api/records/metrics';
import { measuredOnly } from '../../riderMetrics.testing';
import { createBackViewSvg } from './backView';
import { RiderFigureColor } from './grading';
import { createSideViewSvg } from './sideView';

const { GOOD, OK, BAD, NO_RESULT } = RiderFigureColor;

const side = (angles: Partial<RiderMetrics>, isRightSide = false) =>
  createSideViewSvg({ metrics: measuredOnly(angles), isRightSide });
const back = (angles: Partial<RiderMetrics>) => createBackViewSvg({ metrics: measuredOnly(angles) });

const attribute = (svg: string, id: string, name: string) => {
  const drawing = new DOMParser().parseFromString(svg, 'image/svg+xml');
  return drawing.querySelector(`[id="${id}"]`)?.getAttribute(name) ?? '';
};
const transformOf = (svg: string, id: string) =>
  attribute(svg, id, 'transform')
    .match(/-?[\d.]+(e-\d+)?/g)
    ?.map(Number) ?? [];
const rounded = (...values: (number | undefined)[]) => values.map((value) => Number(value?.toFixed(3)));

const placeOf = (svg: string, joint: string) => {
  const id = `${joint}-pivot`;
  const [x = 0, y = 0] = transformOf(svg, id);
  return rounded(Number(attribute(svg, id, 'cx')) + x, Number(attribute(svg, id, 'cy')) + y);
};
const colorsOf = (svg: string, lines: string[]) => lines.map((line) => attribute(svg, `${line}-line`, 'stroke'));

describe('from the side', () => {
  const lines = ['neck', 'torso', 'shoulder', 'forearm', 'ankle', 'hip'];

  it('sits in the default pose, ungraded, when nothing was measured', () => {
    const svg = side({});
    expect(['knee', 'foot', 'forearm', 'wrist', 'head'].map((joint) => placeOf(svg, joint))).toEqual([
      [101.296, 253.881],
      [150.274, 322.616],
      [125.586, 159.74],
      [74.714, 208.123],
      [151.517, 69.259],
    ]);
    expect(colorsOf(svg, lines)).toEqual(lines.map(() => NO_RESULT));
    expect(svg).not.toMatch(/#07D2FF|toes-pivot/);
  });

  it('grades each line by its own angle', () => {
    const svg = side({ headPitchL: 16, upperBodyPitchL: 11, upperArmPoseL: 23, lowerLegL: 10 });
    expect(colorsOf(svg, lines)).toEqual([OK, BAD, GOOD, NO_RESULT, OK, NO_RESULT]);
  });

  it.each([20, 70, Number.NaN])('keeps the ankle below the hip with the thigh at %d degrees', (upperLegL) => {
    expect(Math.abs(Number(placeOf(side({ upperLegL, lowerLegL: 0 }), 'foot')[0]) - 149.94)).toBeLessThan(1);
  });

  it('leans forward for a positive pitch, and the head stays upright', () => {
    const svg = side({ upperBodyPitchL: 20 });
    const [shoulderX = 0] = placeOf(svg, 'shoulder');
    expect(shoulderX).toBeLessThan(125);
    expect(placeOf(svg, 'head')[0]).toBeCloseTo(shoulderX - 0.678, 2);
  });

  it.each([
    [15, 'fine'],
    [16, 'coarse'],
    [-16, 'coarse'],
    [999, 'coarse'],
  ])('at a head pitch of %i shows only the %s good zone', (headPitchL, zone) => {
    expect(side({ headPitchL }).match(/head-good-\w+/g)).toEqual([`head-good-${zone}`]);
  });

  it("draws the right view as the mirror of the left, from the right side's angles alone", () => {
    const left = side({
      headPitchL: 1,
      upperBodyPitchL: 2,
      upperArmPoseL: 3,
      foreArmPoseL: 4,
      upperLegL: 5,
      lowerLegL: 6,
    });
    const right = side(
      {
        headPitchR: 1,
        upperBodyPitchR: 2,
        upperArmPoseR: 3,
        foreArmPoseR: 4,
        upperLegR: 5,
        lowerLegR: 6,
        headPitchL: 40,
      },
      true,
    );
    expect(right).toBe(left.replace('id="left"', 'id="left" transform="translate(302, 0), scale(-1,1)"'));
  });
});

describe('from behind', () => {
  it.each([
    ['left-arm', 'left-arm', [97.199, 164.745], [27.801, 1.13]],
    ['right-arm', 'right-arm', [208.171, 164.745], [-27.267, 1.125]],
    ['left-upper-leg', 'left-knee', [97.742, 271.822], [24.915, 1.103]],
    ['right-foot', 'right-foot', [208.69, 355.576], [0.017, 0.993]],
  ])('turns and stretches "%s" to reach its joint', (limb, joint, place, turnAndStretch) => {
    const svg = back({});
    const transform = transformOf(svg, limb);
    expect(placeOf(svg, joint)).toEqual(place);
    expect(rounded(transform[0], transform[6])).toEqual(turnAndStretch);
  });

  it.each([
    ['shoulderDrop', 'shoulder', 'right'],
    ['hipDrop', 'hip', 'right'],
    ['elbowDrop', 'arm', 'left'],
    ['kneeDrop', 'knee', 'left'],
    ['ankleDrop', 'foot', 'left'],
  ])('a positive %s lowers the %s joint on the %s', (key, joint, lower) => {
    const svg = back({ [key]: 5 });
    const drop = Number(placeOf(svg, `left-${joint}`)[1]) - Number(placeOf(svg, `right-${joint}`)[1]);
    expect(lower === 'left' ? drop : -drop).toBeGreaterThan(4);
  });

  it('grades both lines of a pair by their one angle', () => {
    const svg = back({ headTilt: 5, upperBodyTilt: 4, shoulderDrop: 8, elbowDrop: 0, hipDrop: 3, ankleDrop: -9 });
    expect(colorsOf(svg, ['neck', 'torso'])).toEqual([OK, GOOD]);
    for (const side of ['left', 'right']) {
      const lines = ['shoulder', 'arm', 'hip', 'upper-leg', 'foot'].map((line) => `${side}-${line}`);
      expect(colorsOf(svg, lines)).toEqual([BAD, GOOD, OK, NO_RESULT, BAD]);
    }
    expect(svg).not.toContain('#07D2FF');
  });
});
