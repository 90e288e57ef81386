import type { Horse } from '@/core/api';

/** What may be done with the selected horses: nearly everything asks for exactly one. */
export const describeSelection = (horses: Horse[], ids: string[]) => {
  const selected = horses.filter(({ id }) => ids.includes(id));
  const horse = ids.length === 1 ? selected[0] : undefined;
  return {
    horses: selected,
    horse,
    mayCreateEvents: horse?.allowedActions.createEvents === true,
    mayUpdateHorse: horse?.allowedActions.updateHorse === true,
    mayShare: horse !== undefined && !horse.isSharedWithMe,
    /** With others, by its owner. */
    isShared: Boolean(horse?.sharedWith),
  };
};

export type HorseSelection = ReturnType<typeof describeSelection>;
