import { type RefObject, useEffect } from 'react';
import type { View } from 'react-native';

const FOCUSABLE = 'a[href], button, input, select, textarea, [tabindex]';

/** The views that hold the focus; the last one lies on top. */
let holders: HTMLElement[] = [];

const focusableIn = (holder: HTMLElement) =>
  [...holder.querySelectorAll<HTMLElement>(FOCUSABLE)].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled, [aria-disabled=true]'),
  );

const keepTabInside = (event: KeyboardEvent) => {
  const holder = holders.at(-1);
  if (event.key !== 'Tab' || !holder) return;
  const elements = focusableIn(holder);
  const [first, last] = [elements.at(0), elements.at(-1)];
  const current = document.activeElement;
  const isOutside = !holder.contains(current) || current === holder;
  if (!first || !last) event.preventDefault();
  else if (event.shiftKey && (isOutside || current === first)) move(event, last);
  else if (!event.shiftKey && (isOutside || current === last)) move(event, first);
};

const move = (event: KeyboardEvent, target: HTMLElement) => {
  event.preventDefault();
  target.focus();
};

/** A screen reader says a dialog's title when it takes the focus, or else the name of the control that opened it. */
const nameDialog = (holder: HTMLElement, opener: Element | null) => {
  const name =
    holder.querySelector('[role=heading]')?.textContent ||
    opener?.getAttribute('aria-label') ||
    opener?.closest('[role=button]')?.textContent;
  if (name) holder.setAttribute('aria-label', name);
};

const hold = (holder: HTMLElement) => {
  const before = document.activeElement;
  // On the way down: a text field lets no key come up again.
  if (holders.length === 0) document.addEventListener('keydown', keepTabInside, true);
  holders = [...holders, holder];
  // A frame around the whole window would point at nothing.
  holder.style.outline = 'none';
  nameDialog(holder, before);
  // A field inside may have taken the focus already.
  if (!holder.contains(before)) holder.focus({ preventScroll: true });

  return () => {
    holders = holders.filter((other) => other !== holder);
    if (holders.length === 0) document.removeEventListener('keydown', keepTabInside, true);
    const current = document.activeElement;
    const isFree = current === null || current === document.body || holder.contains(current);
    if (isFree && before instanceof HTMLElement && before.isConnected) before.focus({ preventScroll: true });
  };
};

/** Keeps the keyboard inside the modal and gives the focus back afterwards. */
export const useHeldFocus = (view: RefObject<View | null>, isHeld: boolean) => {
  useEffect(() => {
    const element: unknown = view.current;
    return isHeld && element instanceof HTMLElement ? hold(element) : undefined;
  }, [view, isHeld]);
};
