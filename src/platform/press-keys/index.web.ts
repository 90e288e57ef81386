const SPACE_ROLES = ['checkbox', 'radio', 'switch', 'tab', 'option'];

/**
 * The view library lets the space key press buttons only; people expect it of ticks, switches and tabs as well. And it
 * leaves Enter on a link to the browser, which does nothing for a link without an address.
 */
const presses = (key: string, target: HTMLElement) => {
  const role = target.getAttribute('role') ?? '';
  return key === ' ' ? SPACE_ROLES.includes(role) : key === 'Enter' && role === 'link' && !target.hasAttribute('href');
};

document.addEventListener(
  'keydown',
  (event) => {
    const { key, target, repeat } = event;
    if (!(target instanceof HTMLElement) || !presses(key, target)) return;
    // Otherwise the page scrolls.
    event.preventDefault();
    if (!repeat) target.click();
  },
  true,
);

export {};
