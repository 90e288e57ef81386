/** No line breaks at its spaces. */
export const unbroken = (text: string) => text.replaceAll(' ', '\u00a0');
