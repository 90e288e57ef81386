import { roundTicks } from '@/components/charts/scales';

const STEPS = 5;
const HOUR = 60;

/** About six round values from 0, the last one no lower than any column. `leastTop` gives an empty chart an axis. */
export const axisTicks = (values: number[], leastTop = STEPS) => {
  const top = Math.max(leastTop, ...values);
  const [, step = top] = roundTicks([0, top], STEPS);
  return Array.from({ length: Math.ceil(top / step) + 1 }, (_, index) => index * step);
};

/** Steps of 50 minutes would read "1h 40min": longer days are cut into half and whole hours. */
export const minuteTicks = (minutes: number[]) => {
  const longest = Math.max(0, ...minutes);
  return longest < 2 * HOUR ? axisTicks(minutes, HOUR) : axisTicks([longest / HOUR], 0).map((hours) => hours * HOUR);
};
