/*
 * Lists the slides of a rider and of a horse slideshow, each a translation key with the address of
 * a picture. Both lists are built once, when the module is first imported, so the locale at that
 * moment fixes the language of their pictures.
 */
import { i18n } from '@/core/i18n';
import { webAddresses } from '@/core/settings';
import type { FeatureSlide } from './FeaturesSlideshow';

const picture = (name: string) => `${webAddresses.assets}/assets/velor/features/${name}.jpg`;
/**
 * Swedish gets `-sv` and any other locale `-en`: under a German one, `rider-figure` becomes
 * `rider-figure-en`.
 */
const translatedPicture = (name: string) => picture(`${name}-${i18n.locale === 'sv' ? 'sv' : 'en'}`);

export const riderFeatureSlides: FeatureSlide[] = [
  { text: 'Marnfeld.INTRO.RIDER_FEATURES.TEXT_1', image: picture('rider-tracking') },
  { text: 'Marnfeld.INTRO.RIDER_FEATURES.TEXT_2', image: translatedPicture('rider-figure') },
  { text: 'Marnfeld.INTRO.RIDER_FEATURES.TEXT_3', image: translatedPicture('rider-exercises') },
];

export const horseFeatureSlides: FeatureSlide[] = [
  { text: 'Marnfeld.INTRO.HORSE_FEATURES.TEXT_1', image: picture('horse-head') },
  { text: 'Marnfeld.INTRO.HORSE_FEATURES.TEXT_2', image: translatedPicture('horse-head-time') },
  { text: 'Marnfeld.INTRO.HORSE_FEATURES.TEXT_3', image: translatedPicture('horse-exercises') },
];
