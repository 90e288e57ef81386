import { readFileSync } from 'node:fs';
import type { Picture } from './table';

/** Picture name by the flag's own: the flags of the languages that trainers speak. */
const flagNames = {
  dansk: 'dk',
  deutch: 'de',
  english: 'gb',
  spanish: 'es',
  french: 'fr',
  icelandic: 'is',
  italian: 'it',
  netherlands: 'nl',
  norway: 'no',
  polish: 'pl',
  portugese: 'pt',
  finland: 'fi',
  sweden: 'se',
  russian: 'ru',
  arabic: 'arab',
  chinese: 'cn',
  japanese: 'jp',
};

const SIZE = 30;

const readFlag = (name: string) => readFileSync(require.resolve(`flag-icons/flags/1x1/${name}.svg`)).toString('base64');

const round = (
  flag: string,
) => `<svg xmlns="http://www.w3.org/2000/svg" width="${SIZE}" height="${SIZE}" viewBox="0 0 30 30">
  <clipPath id="disc"><circle cx="15" cy="15" r="15" /></clipPath>
  <image href="data:image/svg+xml;base64,${flag}" width="30" height="30" clip-path="url(#disc)" />
  <circle cx="15" cy="15" r="14.5" fill="none" stroke="#242d30" stroke-opacity="0.12" />
</svg>`;

export const flags: Picture[] = Object.entries(flagNames).map(([name, flag]) => ({
  file: `flags/${name}.png`,
  width: SIZE,
  height: SIZE,
  svg: round(readFlag(flag)),
}));
