import { webAddresses } from '@/core/settings';

const picture = (file: string) => ({ uri: `${webAddresses.assets}/assets/summary-2023/${file}` });

export const YearlySummaryImages = {
  HORSE_PLACEHOLDER: picture('horse-placeholder.png'),
  RIDER_PLACEHOLDER: picture('rider-placeholder.png'),
  INTERSECTION_ICON: picture('intersection-icon.png'),
};

export const analysisIcon = picture('ai-brain.png');

export const defaultTransitionPhotos = [1, 2, 3, 4, 5].map((number) => picture(`transition-${number}.jpg`));
