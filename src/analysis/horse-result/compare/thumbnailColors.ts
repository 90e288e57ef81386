import { colors } from '@/core/theme';

const { white, richBlack, warmYellow, deepGreen, brightPurple, tovanikGreen } = colors;

const complementary = (place: 2 | 3 | 4 | 5) => ({
  background: colors.complementary[place],
  marks: [colors.complementaryText[place]],
});

const palette = [
  { background: tovanikGreen, marks: [white, richBlack] },
  complementary(4),
  { background: deepGreen, marks: [white, warmYellow] },
  complementary(2),
  { background: brightPurple, marks: [white, warmYellow] },
  { background: warmYellow, marks: [richBlack, deepGreen, brightPurple] },
  complementary(3),
  { background: colors.softOrange, marks: [richBlack, white, deepGreen] },
  { background: colors.slateGray, marks: [white, tovanikGreen, warmYellow] },
  complementary(5),
] as const;

export const thumbnailColors = (hash?: number | null) => {
  const number = hash ?? 0;
  const { background, marks } = palette[number % palette.length] ?? palette[0];
  return { background, mark: marks[(number * 2713) % marks.length] };
};
