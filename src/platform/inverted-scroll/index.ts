/** Makes a list that is turned upside down follow wheel and keys. A finger, all that a phone has, needs no help. */
export const followInvertedScrolling = (_scrollableNode: unknown): (() => void) | undefined => undefined;
