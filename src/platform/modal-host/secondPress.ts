/** A modal that fades out takes the second tap of a double one, which would hit whatever lies under its button. */
export const CLOSING_POINTER_EVENTS: 'box-only' | 'none' = 'box-only';

export const catchSecondClicks = (): (() => void) | undefined => undefined;
