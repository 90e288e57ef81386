import { formatPercent, formatSignedAngle, formatStrideSeconds, formatUnsignedAngle } from './angleTexts';
import { createHorseNeckSvg } from './createHorseNeckSvg';
import { createHorseSvg } from './createHorseSvg';
import { horseMetricTable } from './horseMetricTable';
import { createLegSvg } from './legs/createLegSvg';

const parsed = (svg: string) => {
  const figure = new DOMParser().parseFromString(svg, 'image/svg+xml').documentElement;
  expect(figure.tagName).toBe('svg');
  expect(svg).not.toMatch(/NaN|undefined/);
  return figure;
};

const all = (svg: string, selector: string) => [...parsed(svg).querySelectorAll(selector)];
const attribute = (svg: string, selector: string, name: string) => all(svg, selector)[0]?.getAttribute(name);
const numbers = (svg: string, selector: string, ...names: string[]) =>
  all(svg, selector).map((element) => names.map((name) => Number(Number(element.getAttribute(name)).toFixed(2))));

const RING = 'circle[clip-path]';

it.each([
  [formatSignedAngle, 12.4, '+12°'],
  [formatSignedAngle, 0.5, '+1°'],
  [formatSignedAngle, 0.49, '0°'],
  [formatSignedAngle, -0.5, '0°'],
  [formatSignedAngle, -1.5, '-1°'],
  [formatUnsignedAngle, 60.5, '61°'],
  [formatUnsignedAngle, -2.5, '-2°'],
  [formatUnsignedAngle, -0.4, '0°'],
  [formatStrideSeconds, 0.85, '0.9s'],
  [formatStrideSeconds, 1.04, '1.0s'],
  [formatPercent, 0.285, '29%'],
  [formatPercent, Number.NaN, 'N/A'],
])('%p writes %p as %p', (format, value, text) => expect(format(value)).toBe(text));

it('reads a metric only when all its fields were measured', () => {
  const { HEAD, ELBOW_KNEE, HOCK_BEND } = horseMetricTable;
  expect(HEAD.read({ headAvg: 0, headMin: -8, headMax: 31 })).toEqual({ value: 0, middle: 0, min: -8, max: 31 });
  expect(HEAD.read({ headAvg: 12, headMin: -8, headMax: null })).toBeUndefined();
  expect(ELBOW_KNEE.read({ elbowKneeFlexion: -30, elbowKneeExtension: 50 })).toMatchObject({ value: 80, middle: 10 });
  expect(HOCK_BEND.read({ hockBend: 130.5 })?.value).toBe(229.5);
  expect(HOCK_BEND.read(undefined)).toBeUndefined();
});

describe('the head', () => {
  it.each([
    [-5, '#FFCA61'],
    [-4.9, '#01FFB7'],
    [24.9, '#01FFB7'],
    [25, '#FFCA61'],
  ])('at %p° is graded %s', (angle, color) => {
    const svg = createHorseSvg(angle);
    expect(attribute(svg, '#head-line', 'stroke')).toBe(color);
    expect([attribute(svg, '#eye', 'fill'), attribute(svg, '#nose', 'fill')]).toEqual([color, color]);
  });

  it('turns, while its gauge only follows the eye', () => {
    const svg = createHorseSvg(40);
    expect(attribute(svg, '#head', 'transform')).toMatch(/^rotate\(-40 194\.5\d+ 92\.8\d+\)/);
    expect(attribute(svg, '#meter', 'transform')).toMatch(/^translate\(14\.5\d+ -26\.9\d+\)$/);
    expect(all(svg, '[id$="-pivot"]').map(({ id }) => id)).toEqual(['head-pivot']);
  });
});

describe('neck and jowl', () => {
  const jowl = (jowlAngle?: number) => createHorseNeckSvg({ figureType: 'jowl', current: { jowlAngle } });

  it.each([
    [null, '0 12 320 357'],
    [30, '0 -14 320 331'],
    [75, '0 -40 320 305'],
  ])('a neck of %p° is seen through %s, without the marks of the jowl', (neckAngle, viewBox) => {
    const svg = createHorseNeckSvg({ figureType: 'neck', current: { neckAngle } });
    expect(parsed(svg).getAttribute('viewBox')).toBe(viewBox);
    expect(all(svg, 'circle').map(({ id }) => id)).toEqual(['ear-pivot', 'withers-pivot']);
  });

  it.each([
    [undefined, '#01FFB7'],
    [89.5, '#01FFB7'],
    [89.4, '#FFC960'],
  ])('a jowl of %p° has the arc %s', (angle, color) => expect(attribute(jowl(angle), RING, 'stroke')).toBe(color));

  it('centres the arc where the two lines meet, and on the eye when they never do', () => {
    expect(numbers(jowl(90), RING, 'cx', 'cy')).toEqual([[188.65, 103.86]]);
    expect(numbers(jowl(180), RING, 'cx', 'cy')).toEqual(numbers(jowl(180), 'line', 'x1', 'y1').slice(0, 1));
  });

  it('grades a compared horse by its own jowl', () => {
    const svg = createHorseNeckSvg({ figureType: 'jowl', current: { jowlAngle: 95 }, compare: { jowlAngle: 80 } });
    expect(parsed(svg).getAttribute('viewBox')).toBe('0 0 420 345');
    expect(attribute(svg, `#compare ${RING}`, 'stroke')).toBe('#FFC960');
    expect(attribute(svg, `#compare ${RING}`, 'clip-path')).toBe('url(#compare_arcClip)');
    expect(all(svg, '#compare [fill="#2D3634"]')).toEqual([]);
  });
});

describe('the legs', () => {
  it.each([
    ['elbow-knee', 12, [94.68, 46.39, 62.49]],
    ['knee-bend', 6, [163.25, 114.96, 34.49]],
    ['stifle-hock', 16, [123.38, 29.54, 64.66]],
    ['hock-bend', 8, [134.84, 126.15, 40.5]],
  ] as const)('%s by default has %i posed parts and its ring at %p', (figureType, parts, ring) => {
    const svg = createLegSvg(figureType, {});
    expect(all(svg, 'path[id^="currentl"][transform]')).toHaveLength(parts);
    expect(numbers(svg, RING, 'cx', 'cy', 'r')).toEqual([ring]);
    expect(all(svg, '[id$="-pivot"]')).toEqual([]);
  });

  it('swings the forearm to the measured angles, and the cannon with it unless that was measured too', () => {
    expect(numbers(createLegSvg('elbow-knee', {}), 'line', 'x2', 'y2')).toEqual([
      [46.19, 130.38],
      [168.97, 108.72],
    ]);
    const svg = createLegSvg('elbow-knee', { elbowKneeExtension: 60, kneeFetlockFlexion: -70 });
    expect(attribute(svg, '#currentl3lower-leg', 'transform')).toMatch(/^rotate\(-60 /);
    expect(attribute(svg, '#currentl0lower-leg', 'transform')).toMatch(/^rotate\(70 /);
  });

  it('cuts the wedge in front of the hock out of one clip path', () => {
    const clips = all(createLegSvg('hock-bend', {}), '#current_arcClip > *');
    expect(clips.map((clip) => [clip.getAttribute('clip-rule'), clip.getAttribute('d')?.match(/M/g)?.length])).toEqual([
      ['evenodd', 2],
    ]);
  });

  it.each([
    ['elbow-knee', '0 0 416 265', 6],
    ['stifle-hock', '0 0 436 256', 8],
  ] as const)('%s shows a compared horse in two grey poses', (figureType, viewBox, parts) => {
    const svg = createLegSvg(figureType, {}, {});
    expect(parsed(svg).getAttribute('viewBox')).toBe(viewBox);
    expect(all(svg, '#compare path[id^="comparel"]')).toHaveLength(parts);
    expect(new Set(all(svg, '#compare path[fill]').map((path) => path.getAttribute('fill')))).toEqual(
      new Set(['#D5D5D5']),
    );
  });
});
