import { i18n } from '@/core/i18n';
import { shuffle } from '@/core/shuffle';

export type NewsSlide = 'recap' | 'dailyFeed' | 'clubPartners' | 'clubAppeal' | 'quote';

const [JANUARY, DECEMBER] = [0, 11];

const isRecapSeason = (now: Date) =>
  now.getUTCMonth() === JANUARY || (now.getUTCMonth() === DECEMBER && now.getUTCDate() >= 24);

export const chooseSlides = (): NewsSlide[] => [
  ...(isRecapSeason(new Date()) ? (['recap'] as const) : []),
  'dailyFeed',
  ...(i18n.locale === 'sv' ? shuffle(['clubPartners', 'clubAppeal'] as const) : []),
  'quote',
];
