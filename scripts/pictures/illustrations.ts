import { horseHead } from '../../src/components/icons/horseHead';
import { placeholderTones as tones } from '../../src/components/icons/placeholderTones';
import { silhouette } from '../../src/core/horse-figure/coats';
import { colors } from '../../src/core/theme/colors';
import { drawnHorse, placed } from './markup';
import { headAndNeck } from './portraits';

export const horse = (color: string, mane: string, eye: string) =>
  `<path d="${horseHead.head}" fill="${color}"/><path d="${horseHead.mane}" fill="${mane}"/><circle cx="${horseHead.eye.cx}" cy="${horseHead.eye.cy}" r="${horseHead.eye.r}" fill="${eye}"/>`;

const quietHorse = {
  coat: { ...silhouette(tones.figure, tones.shade), mane: tones.shade, eye: colors.deepGreen },
  muzzle: tones.figure,
  neck: 50,
  face: 36,
};

export const horsePlaceholder = `<rect width="100" height="100" fill="${tones.ground}"/>${headAndNeck(quietHorse, 100)}`;

const star =
  'M0-10 2.9-4Q3.2-3.4 3.8-3.3L10.5-2.3 5.7 2.4Q5.2 2.9 5.3 3.6L6.4 10.2.6 7.2Q0 6.9-.6 7.2L-6.4 10.2-5.3 3.6Q-5.2 2.9-5.7 2.4L-10.5-2.3-3.8-3.3Q-3.2-3.4-2.9-4z';
export const starAt = (x: number, y: number, size: number, turn: number, color: string) =>
  `<path d="${star}" fill="${color}" stroke="${color}" stroke-width="1.6" stroke-linejoin="round" transform="translate(${x} ${y}) rotate(${turn}) scale(${size})"/>`;
const dot = (x: number, y: number, radius: number, color: string) =>
  `<circle cx="${x}" cy="${y}" r="${radius}" fill="${color}"/>`;

export const stars = [
  `<ellipse cx="90" cy="64" rx="82" ry="50" fill="${colors.mintGreen}"/>`,
  starAt(42, 70, 2, -14, colors.softOrange),
  starAt(138, 70, 2, 14, colors.tovanikGreen),
  starAt(90, 54, 3.4, 0, colors.warmYellow),
  dot(22, 40, 3, colors.tovanikGreen),
  dot(158, 38, 3, colors.warmYellow),
  dot(60, 18, 2.5, colors.softOrange),
  dot(124, 16, 3, colors.deepGreen),
  dot(70, 104, 2.5, colors.deepGreen),
  dot(114, 102, 2.5, colors.softOrange),
].join('');

export const letter = [
  `<ellipse cx="80" cy="66" rx="76" ry="48" fill="${colors.mintGreen}"/>`,
  `<path d="M36 52 76 23.5a7 7 0 0 1 8 0L124 52v48a8 8 0 0 1-8 8H44a8 8 0 0 1-8-8z" fill="${colors.deepGreen}"/>`,
  `<rect x="46" y="30" width="68" height="60" rx="6" fill="${colors.white}"/>`,
  `<circle cx="80" cy="52" r="13" fill="${colors.tovanikGreen}"/>`,
  `<path d="m74 52.5 4.3 4.3 8-8.6" fill="none" stroke="${colors.white}" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"/>`,
  `<path d="M36 56 74.5 80a10 10 0 0 0 11 0L124 56v44a8 8 0 0 1-8 8H44a8 8 0 0 1-8-8z" fill="${tones.figure}"/>`,
  `<path d="m38.5 105.5 30-28M121.5 105.5l-30-28" stroke="${colors.deepGreen}" stroke-width="2" stroke-linecap="round" opacity=".35"/>`,
  dot(20, 34, 3, colors.warmYellow),
  dot(142, 30, 3.5, colors.softOrange),
  dot(134, 16, 2, colors.tovanikGreen),
].join('');

const scheduleDays = Array.from({ length: 12 }, (_, day) => {
  const color = { 1: colors.warmYellow, 6: colors.tovanikGreen, 8: colors.warmYellow }[day] ?? colors.softGreen;
  return `<rect x="${32 + (day % 4) * 17}" y="${47 + Math.floor(day / 4) * 16}" width="13" height="12" rx="3" fill="${color}"/>`;
}).join('');

export const schedule = [
  `<ellipse cx="80" cy="66" rx="76" ry="48" fill="${colors.mintGreen}"/>`,
  `<rect x="24" y="20" width="80" height="80" rx="9" fill="${colors.white}" stroke="${colors.softGreen}" stroke-width="1.5"/>`,
  `<path d="M23.2 39V29a9.8 9.8 0 0 1 9.8-9.8h62a9.8 9.8 0 0 1 9.8 9.8v10z" fill="${colors.deepGreen}"/>`,
  `<path d="M44 14v11M84 14v11" stroke="${colors.tovanikGreen}" stroke-width="5" stroke-linecap="round"/>`,
  scheduleDays,
  placed(
    121,
    108,
    0.3,
    drawnHorse({ gait: 'trot', phase: 0.33, seat: 'upright' }, silhouette(colors.deepGreen, colors.complementary[2])),
  ),
  starAt(128, 26, 0.8, 14, colors.warmYellow),
  dot(146, 42, 2.5, colors.softOrange),
  dot(11, 40, 2.5, colors.tovanikGreen),
].join('');

export const accepted = [
  `<circle cx="60" cy="60" r="52" fill="${colors.mintGreen}"/>`,
  `<circle cx="60" cy="60" r="36" fill="${colors.tovanikGreen}"/>`,
  `<path d="m44 61 11.5 11.5L77 49" fill="none" stroke="${colors.white}" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
  starAt(104, 20, 0.9, 14, colors.warmYellow),
  starAt(13, 92, 0.6, -14, colors.softOrange),
  dot(14, 26, 3, colors.tovanikGreen),
  dot(110, 92, 2.5, colors.deepGreen),
].join('');

export const disciplineBanner = [
  `<rect width="343" height="120" rx="8" fill="${colors.deepGreen}"/>`,
  `<circle cx="292" cy="70" r="78" fill="${tones.shade}" opacity=".6"/>`,
  placed(
    280,
    108,
    0.6,
    drawnHorse({ gait: 'trot', phase: 0.33, seat: 'upright' }, silhouette(colors.complementary[5], tones.accent)),
  ),
].join('');

/** Behind the event form's white title: the horses keep below it, and inside what a phone shows of its width. */
export const horseBackground = [
  `<rect width="546" height="200" fill="${colors.complementary[1]}"/>`,
  `<circle cx="372" cy="132" r="70" fill="${colors.complementary[2]}" opacity=".55"/>`,
  `<path d="M0 128Q110 96 250 132T546 118V200H0z" fill="${colors.complementary[2]}"/>`,
  `<path d="M0 150Q150 136 300 146T546 142V200H0z" fill="${colors.deepGreen}"/>`,
  placed(140, 146, 0.3, drawnHorse({ gait: 'trot', phase: 0.33 }, silhouette(colors.complementary[5], tones.accent))),
  placed(392, 149, 0.3, drawnHorse({ gait: 'canter', phase: 0.2 }, silhouette(colors.complementary[5], tones.accent))),
].join('');
