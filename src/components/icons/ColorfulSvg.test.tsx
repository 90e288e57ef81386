import { render } from '@testing-library/react';
import { ColorfulSvg } from './ColorfulSvg';
import type { DrawingProps } from './svgPropsFromStyles';

const rootOf = (props: DrawingProps, Drawing = ColorfulSvg.Horse) => {
  const { container } = render(<Drawing {...props} />);
  const root = container.querySelector('svg');
  if (!root) throw new Error('Nothing was drawn.');
  return root;
};

it.each<[string, DrawingProps, Record<string, string>]>([
  ['grey without a style', {}, { fill: '#ACAAAE', width: '24', height: '24' }],
  ['grey when the colour is missing', { style: { color: undefined, width: 30 } }, { fill: '#ACAAAE', width: '30' }],
  ['the last colour of a list', { style: [{ color: 'red' }, null, { color: 'blue' }] }, { fill: 'blue' }],
  ['its own size when the style says 0', { style: { width: 0, height: 0 } }, { width: '24', height: '24' }],
  [
    'an explicit property before the style',
    { fill: 'red', width: 9, style: { color: 'blue', width: 5 } },
    { fill: 'red', width: '9' },
  ],
])('draws %s', (_, props, expected) => {
  const root = rootOf(props);
  for (const [name, value] of Object.entries(expected)) expect(root.getAttribute(name)).toBe(value);
  // A size that stayed in the style would win over the attribute.
  expect(getComputedStyle(root).width).not.toMatch(/px/);
});

it('draws a scribble as a line in the stroke of its style, else in its colour', () => {
  const lineOf = (style: DrawingProps['style']) => rootOf({ style }, ColorfulSvg.Scribbles.Wave).querySelector('path');
  expect(lineOf({ stroke: 'red', color: 'blue' })?.getAttribute('stroke')).toBe('red');
  expect(lineOf({ color: 'blue' })?.getAttribute('stroke')).toBe('blue');
  expect(lineOf({ color: 'blue' })?.getAttribute('fill')).toBe('none');
});
