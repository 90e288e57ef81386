import type { BackButton } from './contract';

type Entry = { handler: () => boolean };

/** The browser's own back button and the Escape key stand for the phone's. */
let entries: Entry[] = [];
let goBack: (() => boolean) | null = null;

const isHandled = () => [...entries].reverse().some(({ handler }) => handler()) || (goBack?.() ?? false);

/** What the system itself has opened lies over the app. */
const systemDialog = () => document.querySelector('dialog[open]');

const isFieldOfScreen = (target: unknown): target is HTMLElement =>
  target instanceof HTMLElement &&
  target.matches('textarea, input:not([type=checkbox])') &&
  !target.closest('[aria-modal=true]');

const pressEscape = (event: KeyboardEvent) => {
  // The browser gives Escape to its dialogs itself, unless somebody claims the key.
  if (event.key !== 'Escape' || event.isComposing || systemDialog()) return;
  // As on a phone, the first press only puts the keyboard away.
  if (isFieldOfScreen(event.target)) event.target.blur();
  else if (isHandled()) event.preventDefault();
};

// On the way down: a text field lets no key come up again.
window.addEventListener('keydown', pressEscape, true);

const GUARD = 'tovanikBackButton';

/** A press of "back" takes this entry away instead of leaving the page, and so reaches the app. */
const placeGuard = () => {
  if (window.history.state !== GUARD) window.history.pushState(GUARD, '');
};

// A browser skips entries that were made before the person touched the page.
window.addEventListener('pointerdown', placeGuard);

window.addEventListener('popstate', () => {
  // An address with "#link=..." comes this way too.
  if (window.history.state === GUARD || window.location.hash) return;
  const dialog = systemDialog();
  if (dialog) dialog.dispatchEvent(new Event('cancel', { cancelable: true }));
  if (dialog || isHandled()) placeGuard();
  else window.history.back();
});

export const backButton: BackButton = {
  add: (handler) => {
    const entry: Entry = { handler };
    entries = [...entries, entry];
    return () => {
      entries = entries.filter((other) => other !== entry);
    };
  },
  setGoBack: (handler) => {
    goBack = handler;
    return () => {
      if (goBack === handler) goBack = null;
    };
  },
};
