/** Tells screen readers and the browser's translator what the page is written in. */
export const setPageLanguage = (language: string) => {
  document.documentElement.lang = language;
};
