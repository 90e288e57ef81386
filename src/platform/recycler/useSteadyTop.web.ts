import type { useSteadyTop as onPhone } from './useSteadyTop';

/** A browser keeps what is read in place by itself. */
export const useSteadyTop = (_list: Parameters<typeof onPhone>[0]): Partial<ReturnType<typeof onPhone>> =>
  NOTHING_TO_DO;

const NOTHING_TO_DO = {};
