import { colors } from '@/core/theme';

const themeColors = [
  colors.tovanikGreen,
  colors.deepTeal,
  colors.doveBlue,
  colors.wisteria,
  colors.mediumPink,
  colors.bruise,
  colors.softOrange,
];

const BRIGHTNESS = 178;

/** At full saturation. */
const hsv2rgb = (hue: number, value: number) =>
  [5, 3, 1].map((channel) => {
    const k = (channel + hue / 60) % 6;
    return Math.trunc(value - value * Math.max(0, Math.min(k, 4 - k, 1)));
  });

const rgb2String = (channels: number[]) => `rgb(${channels.join(',')})`;

/** The theme's colours first, then hues spread by the number of slices. */
export const getColorByItemIndex = (index: number, count: number): string =>
  themeColors[index] ?? rgb2String(hsv2rgb(((index - themeColors.length + 1) / count) * 360, BRIGHTNESS));
