import { useState } from 'react';

/** A list of numbers in the order in which they were chosen; a second press takes one out again. */
export const useChosenNumbers = (initial: readonly number[] = []) => {
  const [chosen, setChosen] = useState<number[]>(() => [...initial]);
  const toggle = (number: number) =>
    setChosen((before) => (before.includes(number) ? before.filter((other) => other !== number) : [...before, number]));
  return { chosen, toggle, setChosen };
};
