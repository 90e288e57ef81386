/** The view library lets the space key press buttons only; people expect it of ticks, switches and tabs as well. */
const ROLES = ['checkbox', 'radio', 'switch', 'tab', 'option'];

document.addEventListener(
  'keydown',
  (event) => {
    const { key, target, repeat } = event;
    if (key !== ' ' || !(target instanceof HTMLElement) || !ROLES.includes(target.getAttribute('role') ?? '')) return;
    // Otherwise the page scrolls.
    event.preventDefault();
    if (!repeat) target.click();
  },
  true,
);

export {};
