import { setPageLanguage } from '@/platform/page-language';
import './dates';
import { loadSwedish } from './dictionaries';
import { i18n } from './locale';

export { i18n, timeZoneLocale, timeZoneName } from './locale';
export { strftime } from './strftime';
export type { ListKey, TextKey } from './textKeys';
export { t, translationOrFallback } from './translate';

export const loadTexts = async () => {
  setPageLanguage(i18n.locale);
  if (i18n.locale === 'sv') await loadSwedish();
};
