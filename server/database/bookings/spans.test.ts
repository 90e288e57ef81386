/*
 * Compares `searchIn` with a plain filter for each whole-numbered span between -1 and 12, and
 * tries an empty list.
 */
import { overlap, searchIn } from './spans';

it('finds the same spans as a look at each would, also a long one that began far earlier', () => {
  const spans = [
    { from: 0, to: 2 },
    { from: 1, to: 9 },
    { from: 3, to: 4 },
    { from: 3, to: 5 },
    { from: 10, to: 11 },
  ];
  // For 6 to 7, only the span from 1 to 9 fits.
  const during = searchIn(spans);
  for (let from = -1; from < 12; from += 1) {
    for (let to = from + 1; to < 13; to += 1) {
      expect(during({ from, to })).toEqual(spans.filter((span) => overlap(span, { from, to })));
    }
  }
  expect(searchIn([])({ from: 0, to: 1 })).toEqual([]);
});
