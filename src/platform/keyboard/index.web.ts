import { onSignal, sendSignal } from '../browser/signals';
import type { Keyboard } from './contract';

/** Less than this is a browser's own bar coming or going. */
const LEAST_HEIGHT = 120;

let height = 0;

onSignal('keyboardHeight', (next) => {
  height = next;
});

// Browsers have no keyboard events, but a phone's keyboard takes its height from the visible part of the page.
const viewport = window.visualViewport;
viewport?.addEventListener('resize', () => {
  if (viewport.scale !== 1) return;
  const covered = Math.round(window.innerHeight - viewport.height);
  const next = covered < LEAST_HEIGHT ? 0 : covered;
  if (next !== height) sendSignal('keyboardHeight', next);
});

const onShow = (listener: (event: { height: number }) => void) =>
  onSignal('keyboardHeight', (next) => {
    if (next > 0) listener({ height: next });
  });

const onHide = (listener: () => void) =>
  onSignal('keyboardHeight', (next) => {
    if (next === 0) listener();
  });

const dismiss = () => {
  if (document.activeElement instanceof HTMLElement) document.activeElement.blur();
};

export const keyboard: Keyboard = {
  onWillShow: onShow,
  onDidShow: onShow,
  onWillHide: onHide,
  onDidHide: onHide,
  height: () => height,
  dismiss,
  dismissAround: () => undefined,
  closeByPress: {},
  // "on-drag" would also take the focus when the browser scrolls to the field, or when a letter shortens the list.
  closeByDrag: {
    onTouchMove: ({ target }) => {
      // A finger in the field itself moves the cursor.
      if (!Object.is(target, document.activeElement)) dismiss();
    },
  },
};
