import { fraction, mix, sin } from '../../../src/core/horse-figure/geometry';
import { disc, filled, short } from '../markup';
import type { Light } from './lights';

const random = (seed: number) => fraction(Math.sin(seed * 127.1 + 311.7) * 43758.5453);
const thousandths = (value: number) => Math.round(value * 1000) / 1000;
const times = (count: number) => Array.from({ length: count }, (_, index) => index);

/** A spruce that stands on the point. */
export const spruce = (x: number, y: number, size: number) => {
  const tiers = size > 80 ? 10 : 5;
  const side = (sign: number) =>
    times(tiers).flatMap((tier) => {
      const part = (tier + 1) / tiers;
      const reach = sign * size * (0.02 + 0.2 * part) * mix(0.88, 1.1, random(tier + size + sign));
      const bottom = y - size + size * 0.92 * part;
      const inward = tier === tiers - 1 ? sign * size * 0.02 : reach * 0.5;
      return [`${short(x + reach)} ${short(bottom)}`, `${short(x + inward)} ${short(bottom - size * 0.015)}`];
    });
  const foot = (sign: number) => `${short(x + sign * size * 0.02)} ${short(y)}`;
  return `M${short(x)} ${short(y - size)}L${[...side(1), foot(1), foot(-1), ...side(-1).reverse()].join(' ')}Z`;
};

type Ridge = {
  base: number;
  height: number;
  /** After this width the ridge repeats, and `shift` moves it to the left. */
  period: number;
  shift?: number;
  seed: number;
  trees?: number;
  treeSize?: number;
};

/**
 * The layers of the house style on a field of the given size. Plain gradients only: a phone draws no filters, and an
 * iPhone before iOS 18 ends the app at the first element with an "opacity" of its own.
 */
export const landscape = (light: Light, width: number, height: number) => {
  const stop = (offset: number, color: string, opacity = 1) =>
    `<stop offset="${offset}" stop-color="${color}" stop-opacity="${opacity}"/>`;
  const downward = (id: string, top: number, bottom: number, stops: string) =>
    `<linearGradient id="${id}" gradientUnits="userSpaceOnUse" x1="0" x2="0" y1="${top}" y2="${bottom}">${stops}</linearGradient>`;
  const fading = (id: string, color: string, strength = 1) => {
    const stops = [1, 0.72, 0.4, 0.18, 0.06, 0].map((part, index) =>
      stop(index / 5, color, thousandths(part * strength)),
    );
    return `<radialGradient id="${id}">${stops.join('')}</radialGradient>`;
  };
  const haze = (id: string, x: number, y: number, across: number, up: number) =>
    `<ellipse cx="${short(x)}" cy="${short(y)}" rx="${short(across)}" ry="${short(up)}" fill="url(#${id})"/>`;
  const below = (top: number, fill: string) => filled(`M0 ${top}H${width}V${height}H0Z`, fill);
  const repeated = (at: number, period: number, shift: number) =>
    times(Math.ceil(width / period) + 2)
      .map((lap) => at + (lap - 1) * period - (shift % period))
      .filter((x) => x > -40 && x < width + 40);

  return {
    sky: (horizon: number, sun: { x: number; y: number; radius: number }, heights = [0, 0.3, 0.55, 0.8, 1]) =>
      [
        downward('sky', 0, horizon, light.sky.map((color, index) => stop(heights[index] ?? 1, color)).join('')),
        fading('halo', light.glow, 0.6),
        fading('glow', light.glow),
        fading('cloud', light.mist, 0.3),
        fading('mist', light.mist, 0.4),
        below(0, 'url(#sky)'),
        haze('halo', sun.x, sun.y, sun.radius * 11, sun.radius * 8),
        haze('glow', sun.x, sun.y, sun.radius * 3.4, sun.radius * 3.4),
        disc(sun.x, sun.y, sun.radius, light.sun),
        ...times(7).map((cloud) =>
          haze(
            'cloud',
            random(cloud + 51) * width,
            horizon * mix(heights[2] ?? 0, 0.88, random(cloud + 90)),
            mix(110, 240, random(cloud)),
            mix(4, 9, random(cloud + 20)),
          ),
        ),
      ].join(''),

    hills: (layer: 0 | 1 | 2, { base, height: rise, period, shift = 0, seed, trees = 0, treeSize = 46 }: Ridge) => {
      const skyline = (x: number) => {
        const turn = ((x + shift) / period) * 360;
        return (
          base -
          rise * (0.55 * sin(turn + seed * 57) + 0.33 * sin(2 * turn + seed * 131) + 0.12 * sin(4 * turn + seed * 235))
        );
      };
      const line = times(Math.ceil(width / 8) + 1).map((step) => `${step * 8} ${short(skyline(step * 8))}`);
      const wood = times(trees).flatMap((tree) =>
        repeated(random(tree * 3 + seed) * period, period, shift).map((x) =>
          spruce(x, skyline(x) + treeSize * 0.14, treeSize * mix(0.45, 1, random(tree + seed * 7))),
        ),
      );
      const color = light.land[layer];
      const veil = `M0 ${height}L${line.join(' ')}V${height}Z`;
      return [
        downward(`veil${layer}`, base, base + 90, stop(0, light.mist, 0) + stop(1, light.mist, 0.55)),
        filled(wood.join('') + veil, color),
        filled(veil, `url(#veil${layer})`),
      ].join('');
    },

    mist: (y: number, seed: number) =>
      times(6)
        .map((bank) =>
          haze(
            'mist',
            ((bank + random(bank + seed)) / 6) * width,
            y + mix(-8, 8, random(bank + seed + 30)),
            mix(160, 300, random(bank + seed + 9)),
            22,
          ),
        )
        .join(''),

    ground: (top: number) => below(top, light.land[3]),

    /** Light that falls over the ground toward the viewer, and a nearer bank. */
    foreground: (top: number) => {
      const [sheen, bank] = light.foreground;
      return [
        fading('sheen', sheen),
        haze('sheen', width * 0.58, top + 36, width * 0.7, 36),
        filled(
          `M0 ${top + 66}c${width * 0.25}-26 ${width * 0.45} 44 ${width * 0.7} 40s${width * 0.2}-14 ${width * 0.3}-22V${height}H0z`,
          bank,
        ),
      ].join('');
    },

    grass: (base: number, size: number, period: number, shift = 0) => {
      const blades = times(Math.round(period / 2.6)).flatMap((blade) =>
        repeated(random(blade + base) * period, period, shift).map((x) => {
          const tall = short(size * mix(0.25, 1, random(blade + 400) ** 2.5));
          const bend = short(tall * mix(-0.35, 0.55, random(blade + 800)));
          return `M${short(x)} ${base + 1}q0 ${short(-tall * 0.6)} ${bend} ${-tall}q${short(1 - bend)} ${short(tall * 0.5)} ${short(2 - bend)} ${tall}z`;
        }),
      );
      return filled(blades.join(''), light.land[3]);
    },

    snowfall: () =>
      times(70)
        .map((flake) =>
          disc(
            short(random(flake + 7) * width),
            short(random(flake + 300) * height * 0.72),
            short(mix(0.7, 1.9, random(flake + 600))),
            light.mist,
          ),
        )
        .join(''),
  };
};
