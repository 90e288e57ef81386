const ELEMENT_ID = 'launch-screen';

export const launchScreen = {
  keep: () => undefined,
  /** The page itself holds the launch screen, so that it stands before any script has run. */
  hide: () => document.getElementById(ELEMENT_ID)?.remove(),
};
