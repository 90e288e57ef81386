/** How many characters have to be added, removed or replaced to turn one text into the other. */
const levenshteinenator = (a: string, b: string): number => {
  let row = Array.from({ length: b.length + 1 }, (_, column) => column);
  for (let i = 1; i <= a.length; i++) {
    const next = [i];
    for (let j = 1; j <= b.length; j++) {
      const replaced = (row[j - 1] ?? 0) + (a[i - 1] === b[j - 1] ? 0 : 1);
      next.push(Math.min(replaced, (row[j] ?? 0) + 1, (next[j - 1] ?? 0) + 1));
    }
    row = next;
  }
  return row[b.length] ?? 0;
};

/** Nothing when every candidate is farther than `maxDistance`. */
export const findClosestString = (text: string, candidates: readonly string[], maxDistance = 2) => {
  let best: { distance: number; candidate?: string } = { distance: maxDistance + 1 };
  for (const candidate of candidates) {
    const distance = levenshteinenator(text, candidate);
    if (distance < best.distance) best = { distance, candidate };
  }
  return best.candidate;
};
