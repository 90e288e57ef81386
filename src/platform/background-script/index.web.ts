/** A hidden page keeps its timers, if slower ones. */
export const backgroundScript = {
  hold: () => undefined,
  release: () => undefined,
};
