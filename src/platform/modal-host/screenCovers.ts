const covers = new Set<() => void>();

/** What lies over the screens and belongs to none: the app's questions, a video that fills an iPhone. */
export const screenCovers = {
  /** Gives the operation that takes the cover out again. */
  add: (close: () => void) => {
    covers.add(close);
    return () => {
      covers.delete(close);
    };
  },
  /** Asks each to make way for a screen that a link or a push opens. False where none lay there. */
  closeAll: () => {
    const open = [...covers];
    for (const close of open) close();
    return open.length > 0;
  },
};
