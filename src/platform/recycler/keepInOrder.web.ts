const placeOf = (row: Element) => Number(row.getAttribute('data-place'));

const precedes = (first: Element, second: Element) =>
  Boolean(first.compareDocumentPosition(second) & Node.DOCUMENT_POSITION_FOLLOWING);

/** Works outwards from the middle, so that the rows in sight, and the focus in them, are left alone. */
const putInOrder = (list: Element) => {
  const places = Array.from(list.children, placeOf);
  if (places.every((place, index) => index === 0 || place >= (places[index - 1] ?? 0))) return;
  const rows = [...list.children].sort((one, other) => placeOf(one) - placeOf(other));
  const middle = Math.floor(rows.length / 2);
  rows.slice(middle).reduce((above, row) => {
    if (precedes(row, above)) above.after(row);
    return row;
  });
  rows.slice(0, middle + 1).reduceRight((below, row) => {
    if (precedes(below, row)) below.before(row);
    return row;
  });
};

const AT_REST = 100;
const waiting = new WeakMap<Element, ReturnType<typeof setTimeout>>();

/**
 * A reused row is drawn at its new place but stays where it was in the document, whose order the keyboard and screen
 * readers follow. Every redrawn row asks for this. A moved row is laid out anew, which scrolling would feel, so it waits
 * until no more ask, but for somebody who moves through the rows by key.
 */
export const keepInOrder = (list: Element) => {
  clearTimeout(waiting.get(list));
  if (list.contains(document.activeElement)) putInOrder(list);
  else {
    waiting.set(
      list,
      setTimeout(() => putInOrder(list), AT_REST),
    );
  }
};
