/**
 * The slides in the order in which they are laid out, by their index. A looping carousel has a copy of its last
 * slide before the first and a copy of its first after the last, so that a swipe always finds a neighbour.
 */
export const slotsOf = (count: number, loops: boolean): number[] => {
  const slides = Array.from({ length: count }, (_, index) => index);
  return loops ? [count - 1, ...slides, 0] : slides;
};

/** The copies at both ends only stand in until the carousel has come to rest. */
export const isCopy = (slot: number, slots: number[], loops: boolean): boolean =>
  loops && (slot === 0 || slot === slots.length - 1);

/** The slide itself, never its copy. */
export const homeSlot = (index: number, loops: boolean): number => (loops ? index + 1 : index);

/** Where to go to show a slide: by the shortest way. */
export const nearestSlot = (index: number, from: number, slots: number[]): number =>
  slots.reduce(
    (nearest, slide, slot) =>
      slide === index && (nearest < 0 || Math.abs(slot - from) < Math.abs(nearest - from)) ? slot : nearest,
    -1,
  );

/** Steps between two slides, around the end if that is shorter. */
export const stepsBetween = (one: number, other: number, count: number): number => {
  const steps = Math.abs(one - other);
  return Math.min(steps, count - steps);
};
