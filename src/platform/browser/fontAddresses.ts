/** By family, where the fonts came from that the page has loaded; the browser itself doesn't tell. */
export const fontAddresses = new Map<string, string>();
