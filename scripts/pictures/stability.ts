import { colors } from '../../src/core/theme/colors';
import { disc, filled, stroked } from './markup';

const picture = (name: string, width: number, height: number, content: string) => ({
  file: `../../../server/assets/velor/metrics/${name}.png`,
  width,
  height,
  svg: `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">${content}</svg>`,
});

type Tones = { dark: string; light: string; line: string };

/** A gloved fist around the rein, thumb on top. */
const hand = ({ dark, light, line }: Tones) =>
  [
    stroked('M-4 47Q10 45 24 41', light, 2),
    filled('M80 24L50 31.5L51.5 45L80 43Z', light),
    filled(
      'M51 31.5C46 31.5 43 28 38 25.5C34 23.5 28 23 24 24C21 24.8 20.5 28 22.5 29.5C19 30.5 18.5 34.5 20.8 36C18.3 37.5 18.6 41.2 21.2 42.4C19.6 44.4 20.6 47.4 23.4 48C23 50.4 24.8 52.4 28 52.4C35 52.4 40 50.5 44 47.5C46.5 45.6 49 45 52.4 44.8Z',
      dark,
    ),
    stroked('M23.5 29.8C28 30 32 31 35 33M22 36L30 36.4M22.4 42.4L30.4 42M24.5 48L31 47M47.6 32.5L48.6 44', line, 0.9),
  ].join('');

/** A riding boot in its stirrup, heel down. */
const leg = ({ dark, light, line }: Tones) =>
  [
    filled('M25 -4H46L47 12H28Z', light),
    filled(
      'M27.5 9C34 11 41 10 46.5 7.5C51.5 17 51.5 28 49.5 38C48.5 43 49 47 50.6 52C51.6 55.5 51.4 59 50.4 62L41.4 61L41.2 58.8C34 58.4 26 57.4 19 55.4C17 54.6 17.4 50.8 20.4 50.2C27 49 33 47.6 37 43C37 32 31 21 27.5 9Z',
      dark,
    ),
    stroked('M29.8 14.5C36 16.4 42.5 15.4 48 12.8M38 45.5C42 49 46 51.5 50 52', line, 0.9),
    stroked('M31.5 42.5C28.5 47 27.2 53 27 59.4M22.5 58.8L32 60.6', light, 2.2),
  ].join('');

const measured: Tones = { dark: '#2E3735', light: '#8C9693', line: '#5E6865' };
const unmeasured: Tones = { dark: '#B7C1BE', light: '#D0D7D5', line: '#DCE2E0' };

/** The more a limb swings, the farther its echoes lie from it, in degrees. */
const grades = {
  na: { ring: colors.silver, ground: colors.white, tones: unmeasured, echoes: [] },
  bad: { ring: '#FF4C3E', ground: '#FFE9E6', tones: measured, echoes: [-13, 13, -6.5, 6.5] },
  ok: { ring: colors.warmYellow, ground: colors.paleOrange, tones: measured, echoes: [-5.5, 5.5] },
  good: { ring: colors.tovanikGreen, ground: '#DDF8EF', tones: measured, echoes: [] },
};

const limbs = { hand: { draw: hand, joint: '88 33' }, leg: { draw: leg, joint: '36 -4' } };

const limbPictures = Object.entries(limbs).flatMap(([limb, { draw, joint }]) =>
  Object.entries(grades).map(([grade, { ring, ground, tones, echoes }]) => {
    const echo = draw({ dark: ring, light: ring, line: ring });
    const swings = echoes.map((angle) => `<g opacity=".35" transform="rotate(${angle} ${joint})">${echo}</g>`);
    return picture(
      `${limb}-movement-${grade}`,
      75,
      75,
      `<clipPath id="round">${disc(37.5, 37.5, 35, '#000')}</clipPath>${disc(37.5, 37.5, 35, ground)}` +
        `<g clip-path="url(#round)">${swings.join('')}${draw(tones)}</g>` +
        `<circle cx="37.5" cy="37.5" r="35.5" fill="none" stroke="${ring}" stroke-width="3"/>`,
    );
  }),
);

const arrow = `<linearGradient id="grades"><stop stop-color="${grades.bad.ring}"/><stop offset=".5" stop-color="${grades.ok.ring}"/><stop offset="1" stop-color="${grades.good.ring}"/></linearGradient>${filled('M1.5 2.5H64V0L72 4L64 8V5.5H1.5A1.5 1.5 0 0 1 1.5 2.5Z', 'url(#grades)')}`;

export const stabilityPictures = [...limbPictures, picture('hand-leg-gradient-arrow', 72, 8, arrow)];
