export const launchScreen = {
  keep: () => undefined,
  /** The page itself holds the launch screen, so that it stands before any script has run. */
  hide: () => {
    document.getElementById('launch-screen')?.remove();
    // Until then the page keeps keys and screen readers from what is drawn behind it.
    document.getElementById('root')?.removeAttribute('inert');
  },
};
