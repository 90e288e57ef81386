/** The view library lets keys press buttons only; people expect it of ticks, switches, tabs and links as well. */
const ROLES_BY_KEY: Record<string, string[] | undefined> = {
  ' ': ['checkbox', 'radio', 'switch', 'tab', 'option'],
  Enter: ['link'],
};

document.addEventListener(
  'keydown',
  (event) => {
    const { key, target, repeat } = event;
    if (!(target instanceof HTMLElement) || !ROLES_BY_KEY[key]?.includes(target.getAttribute('role') ?? '')) return;
    // Otherwise the page scrolls.
    event.preventDefault();
    if (!repeat) target.click();
  },
  true,
);

export {};
