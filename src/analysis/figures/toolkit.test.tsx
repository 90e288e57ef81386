import { render } from '@testing-library/react';
import { getLinesIntersection } from './geometry';
import { createHorseHeadSvg } from './horseHead';
import { calculateRotatedPivotsCoordinates } from './pivots';
import { SvgText } from './SvgText';
import {
  convertSvgTagToSymbol,
  deleteSvgElement,
  deleteSvgElements,
  flipSvgHorizontally,
  getCirclesCoordinates,
  getSvgElementsByIds,
  getSvgViewboxSize,
  recolorSvgLine,
  setElementNewPositionAndRotation,
} from './svgEditing';

const knee = '<circle id="knee-pivot" cx="-12.5" cy="3" r="6" fill="#07D2FF"/>';
const line = '<path id="knee" d="M0 0" stroke="#07D2FF" stroke-width="2"/>';
const svg = ['<svg width="30" viewBox="0 0 30 38">', knee, line, knee, '</svg>'].join('\n');

it('finds where two lines cross, unless they are parallel', () => {
  const diagonal = [
    [0, 0],
    [2, 2],
  ] as const;
  expect(
    getLinesIntersection(diagonal, [
      [0, 2],
      [2, 0],
    ]),
  ).toEqual([1, 1]);
  expect(
    getLinesIntersection(diagonal, [
      [0, 1],
      [2, 3],
    ]),
  ).toBeNull();
});

it("carries a joint along with its parent, without the parent's turn", () => {
  const table = {
    hip: { parent: null, rotation: 0 },
    knee: { parent: 'hip', rotation: 90 },
    foot: { parent: 'knee', rotation: 0 },
  } as const;
  const places = { hip: [0, 0], knee: [0, 10], foot: [0, 20] } as const;
  expect(calculateRotatedPivotsCoordinates(['hip', 'knee', 'foot'], table, places).foot).toEqual([-10, 10]);
  expect(() => calculateRotatedPivotsCoordinates(['hip', 'foot', 'knee'], table, places)).toThrow(
    'Order parent pivots first: foot requires knee position to be calculated first.',
  );
});

it('reads circles and sizes, and fails aloud on a template that lacks them', () => {
  expect(getCirclesCoordinates(svg, ['knee-pivot'])).toEqual({ 'knee-pivot': [-12.5, 3] });
  expect(() => getCirclesCoordinates(svg, ['toes-pivot'])).toThrow('Missing circle toes-pivot');
  expect(getSvgViewboxSize('<svg viewBox="0 -12 320 333">')).toEqual({ width: 320, height: 345 });
  expect(() => getSvgViewboxSize('<svg viewBox="0 0 1.5 3">')).toThrow("Can't find viewBox");
  expect(() => flipSvgHorizontally('<svg>', 'knee')).toThrow("Can't find viewBox size");
});

it('edits the element with exactly that id, and no other', () => {
  expect(recolorSvgLine(svg, 'knee', '#FFCA61')).toBe(svg.replace('stroke="#07D2FF"', 'stroke="#FFCA61"'));
  expect(recolorSvgLine(svg, 'knee-pivot', '#FFCA61')).toBe(svg);
  expect(recolorSvgLine(svg.toLowerCase(), 'knee', '#FFCA61')).toBe(svg.toLowerCase());
  expect(deleteSvgElement(svg, 'knee-pivot')).toBe(svg.replace(knee, ''));
  expect(deleteSvgElements(svg, ['knee-pivot'])).toBe(svg.replaceAll(knee, ''));
  expect(getSvgElementsByIds(svg, ['knee', 'toes'])).toBe(line);
  expect(convertSvgTagToSymbol(svg, 'current')).toBe(
    svg.replace('<svg', '<symbol id="current"').replace('</svg', '</symbol'),
  );
});

it('lets no text into the markup in place of an angle', () => {
  const angle = '0"/><image onerror="steal()' as unknown as number;
  expect(setElementNewPositionAndRotation(svg, 'knee', [0, 0], [0, 0], angle, [0, 0])).not.toContain('steal');
});

it('gives each drawing on a page ids of its own, which its references follow', () => {
  const xml =
    '<svg viewBox="0 0 9 9">\n<clipPath id="arc"/>\n<use href="#arc" clip-path="url(#arc)" fill="#fff"/>\n</svg>';
  const { container } = render([<SvgText key="a" xml={xml} />, <SvgText key="b" xml={xml} />]);
  const ids = [...container.querySelectorAll('[id]')].map(({ id }) => id);
  expect(new Set(ids).size).toBe(2);
  expect(
    [...container.querySelectorAll('use')].map((use) => [use.getAttribute('href'), use.getAttribute('clip-path')]),
  ).toEqual(ids.map((id) => [`#${id}`, `url(#${id})`]));
});

it.each([
  [0, '0'],
  [40, '-40'],
])("turns a horse's head at %i degrees about its eye", (angle, turn) => {
  const head = createHorseHeadSvg(angle);
  expect(head).toContain(`<g id="head" transform="rotate(${turn} 144 144), translate(0 0)">`);
  expect(head).not.toContain('eye-pivot');
});
