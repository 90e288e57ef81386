/** On a phone a list that is turned upside down works as it is. */
export const mendInvertedList = (_scrollableNode: unknown): (() => void) | undefined => undefined;
