const DOUBLE_PRESS_MS = 500;

let ignoredUntil = 0;

/**
 * A removed card leaves at once and nothing is asked, so the second half of a double press would remove the card that
 * has moved into its place.
 */
export const removeOneCard = (remove: () => Promise<unknown>, onSettled?: () => void) => {
  if (Date.now() < ignoredUntil) return;
  ignoredUntil = Date.now() + DOUBLE_PRESS_MS;
  const settle = () => {
    ignoredUntil = 0;
    onSettled?.();
  };
  remove().then(settle, settle);
};
