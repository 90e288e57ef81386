import { translations } from './dictionaries';
import { english } from './texts/en';

// Whoever imports from here may name any text, so all of them come along.
translations.en = english;

export { i18n, timeZoneLocale, timeZoneName } from './locale';
export { strftime } from './strftime';
export type { ListKey, TextKey } from './textKeys';
export { t, translationOrFallback } from './translate';
