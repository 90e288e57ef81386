import { setPageLanguage } from '@/platform/page-language';
import './dates';
import { loadSwedish } from './dictionaries';
import { i18n } from './locale';

export const loadTexts = async () => {
  setPageLanguage(i18n.locale);
  if (i18n.locale === 'sv') await loadSwedish();
};
