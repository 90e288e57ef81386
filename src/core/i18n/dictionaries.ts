import { english } from './texts/en';

export type Dictionary = Record<string, unknown>;

export const translations: { en: Dictionary; sv?: Dictionary } = { en: english };

/** Swedish is fetched only where the phone speaks it; the app's other code loads after this. */
export const loadSwedish = async () => {
  translations.sv = (await import('./texts/sv')).swedish;
};
