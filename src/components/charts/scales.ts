export type Range = readonly [from: number, to: number];

/** Places values in proportion. Where all values are the same, they lie in the middle. */
export const linearScale =
  ([low, high]: Range, [from, to]: Range) =>
  (value: number) =>
    from + (to - from) * (high === low ? 0.5 : (value - low) / (high - low));

/** About so many round values within the range, the lowest first. */
export const roundTicks = ([low, high]: Range, about: number): number[] => {
  if (high <= low) return [low];
  const exact = (high - low) / about;
  const power = 10 ** Math.floor(Math.log10(exact));
  const step = power * ([1, 2, 5].find((factor) => factor * power * 1.5 > exact) ?? 10);
  // Without the rounding, 3 steps of 0.1 are not 0.3.
  const tidy = (value: number) => Number(value.toPrecision(12));
  const first = Math.ceil(tidy(low / step));
  return Array.from({ length: Math.floor(tidy(high / step)) - first + 1 }, (_, index) => tidy((first + index) * step));
};
