const covers = new Set<() => void>();

/** What hides the screens wholly, such as an enlarged picture. It makes way when a link or a push opens one of them. */
export const screenCovers = {
  /** Gives the operation that takes the cover out again. */
  add: (close: () => void) => {
    covers.add(close);
    return () => {
      covers.delete(close);
    };
  },
  closeAll: () => {
    for (const close of [...covers]) close();
  },
};
