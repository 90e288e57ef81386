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
    if (!(target instanceof HTMLElement)) return;
    // While Enter is held down, a browser presses a button again and again.
    const isHeld = repeat && key === 'Enter' && target.matches('button');
    if (!isHeld && !presses(key, target)) return;
    // Otherwise the page scrolls.
    event.preventDefault();
    if (!repeat) target.click();
  },
  true,
);

const STEPS: Record<string, number> = { ArrowLeft: -1, ArrowUp: -1, ArrowRight: 1, ArrowDown: 1 };

/** The arrow keys lead from one choice or tab to the next; only a press chooses. Grids of days go by their rows. */
document.addEventListener('keydown', (event) => {
  const step = STEPS[event.key];
  const current = document.activeElement;
  const group = current?.closest('[role=radiogroup], [role=tablist]');
  if (!step || !current || !group || event.defaultPrevented) return;
  const choices: Element[] = [...group.querySelectorAll(':is([role=radio], [role=tab]):not([aria-disabled=true])')];
  const place = choices.indexOf(current);
  const next = place < 0 ? undefined : choices.at((place + step) % choices.length);
  if (!(next instanceof HTMLElement)) return;
  event.preventDefault();
  next.focus();
});

export {};
