/** One text that may go on in the next line wherever two parts meet. */
export const joinBreakably = (parts: string[]) => parts.join('\u200b');
