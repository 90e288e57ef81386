import { firstEnglish } from './texts/en/first';

export type Dictionary = Record<string, unknown>;

export const translations: { en: Dictionary; sv?: Dictionary } = { en: firstEnglish };

/** Swedish is fetched only where the phone speaks it; the app's other code loads after this. */
export const loadSwedish = async () => {
  translations.sv = (await import('./texts/sv')).swedish;
};
