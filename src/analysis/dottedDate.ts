/** "2026-03-05" becomes "2026.03.05". */
export const dottedDate = (date: string) => date.replaceAll('-', '.');
