/** The app's own faces, for CSS: a browser's can look out of place beside them. Each has one weight. */
export const faces = { regular: 'Nexa-Regular, system-ui, sans-serif', bold: 'Nexa-Bold, system-ui, sans-serif' };

const added = new Set<string>();

/** Styles for what a phone's own system would draw; they come into the page with the first element that needs them. */
export const addPageStyle = (css: string) => {
  if (added.has(css)) return;
  added.add(css);
  const style = document.createElement('style');
  style.textContent = css;
  document.head.append(style);
};
