import { subVectors, type Vector } from './geometry';

/*
 * A figure is a template that is edited as text. So that the edits find their way, a template keeps to this:
 * - one element a line, with `id` as its first attribute and no `transform` on what will be moved;
 * - a joint is a circle that begins with `id`, `cx` and `cy`;
 * - colours that will be replaced are in upper-case hexadecimal, and what will be removed is self-closing.
 * An edit that finds nothing leaves the text as it is.
 */

export type Places<Id extends string> = Record<Id, Vector>;

export const getCirclesCoordinates = <Id extends string>(svg: string, ids: readonly Id[]) =>
  Object.fromEntries(
    ids.map((id): [Id, Vector] => {
      const found = svg.match(new RegExp(`id="${id}" cx="(-?[\\d.]+)" cy="(-?[\\d.]+)"`));
      if (!found) throw new Error(`Missing circle ${id}`);
      return [id, [Number(found[1]), Number(found[2])]];
    }),
  ) as Places<Id>;

/** Angles come from other people's phones by way of the server: nothing but numbers may reach the markup. */
export const transformStep = (name: 'rotate' | 'translate' | 'scale', ...values: number[]) =>
  `${name}(${values.map(Number).join(' ')})`;

/** The last step is applied first. */
export const setTransform = (svg: string, id: string, ...steps: string[]) =>
  svg.replace(`id="${id}"`, `$& transform="${steps.join(', ')}"`);

const shift = (from: Vector, to: Vector) => transformStep('translate', ...subVectors(to, from));

export const setElementNewPosition = (svg: string, id: string, from: Vector, to: Vector) =>
  setTransform(svg, id, shift(from, to));

export const setElementNewPositionAndRotation = (
  svg: string,
  id: string,
  from: Vector,
  to: Vector,
  angle: number,
  center: Vector,
) => setTransform(svg, id, transformStep('rotate', angle, ...center), shift(from, to));

const recolor = (attribute: string) => (svg: string, id: string, color: string) =>
  svg.replace(new RegExp(`(id="${id}" .+ ${attribute}=")#[0-9A-F]+(?=")`), (_, start: string) => start + color);

export const recolorSvgLine = recolor('stroke');
export const recolorSvgPivot = recolor('fill');

const selfClosing = (ids: readonly string[], flags?: string) =>
  new RegExp(`<\\w+ id="(?:${ids.join('|')})".+?/>`, flags);

export const deleteSvgElement = (svg: string, id: string) => svg.replace(selfClosing([id]), '');
export const deleteSvgElements = (svg: string, ids: readonly string[]) => svg.replace(selfClosing(ids, 'g'), '');
export const getSvgElementsByIds = (svg: string, ids: readonly string[]) =>
  svg.match(selfClosing(ids, 'g'))?.join('\n') ?? '';

export const flipSvgHorizontally = (svg: string, id: string) => {
  const width = svg.match(/viewBox="0 0 (\d+) \d+"/)?.[1];
  if (width === undefined) throw new Error("Can't find viewBox size");
  return setTransform(svg, id, `translate(${width}, 0)`, 'scale(-1,1)');
};

/** Reads the last two numbers as the far corner, which is how the figures with a shifted view are sized. */
export const getSvgViewboxSize = (svg: string) => {
  const found = svg.match(/viewBox="(-?\d+) (-?\d+) (\d+) (\d+)"/);
  if (!found) throw new Error("Can't find viewBox");
  return { width: Number(found[3]) - Number(found[1]), height: Number(found[4]) - Number(found[2]) };
};

export const convertSvgTagToSymbol = (svg: string, id: string) =>
  svg.replace(/<svg\s+([^>]*)>/, `<symbol id="${id}" $1>`).replace('</svg>', '</symbol>');
