import type { Coat } from '../../src/core/horse-figure/coats';
import { type Outline, pathOf } from '../../src/core/horse-figure/geometry';
import { type Figure, horseFigure } from '../../src/core/horse-figure/horseFigure';

export const short = (value: number) => Math.round(value * 10) / 10;

export const svgFile = (title: string, width: number, height: number, content: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="xMidYMid slice"><title>${title}</title>${content}</svg>\n`;

export const filled = (d: string, fill: string) => `<path d="${d}" fill="${fill}"/>`;

export const stroked = (d: string, color: string, width: number) =>
  `<path d="${d}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round"/>`;

export const disc = (x: number, y: number, radius: number, fill: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${fill}"/>`;

export const painted = (fill: string, ...outlines: Outline[]) =>
  outlines.map((outline) => filled(pathOf(outline), fill)).join('');

export const placed = (x: number, y: number, scale: number, content: string) =>
  `<g transform="translate(${x} ${y}) scale(${scale})">${content}</g>`;

export const drawnHorse = (figure: Figure, coat: Coat) =>
  horseFigure(figure, coat)
    .map(({ d, fill }) => filled(d, fill))
    .join('');
