/** A phone knows by its own settings in which language to read a screen aloud. */
export const setPageLanguage = (_language: string) => {};
