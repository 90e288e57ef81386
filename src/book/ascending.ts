/** A trainer's lesson lengths are stored in the order in which they were ticked. */
export const ascending = (minutes: readonly number[] | null | undefined) => [...(minutes ?? [])].sort((a, b) => a - b);
