const added = new Set<string>();

/** Styles for what a phone's own system would draw; they come into the page with the first element that needs them. */
export const addPageStyle = (css: string) => {
  if (added.has(css)) return;
  added.add(css);
  const style = document.createElement('style');
  style.textContent = css;
  document.head.append(style);
};
