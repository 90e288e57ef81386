/*
 * Gives the seeds their moments as ISO texts, with the Stockholm day of `now` as day 0.
 */
import { addDays, localTimeOf, momentOf } from '../localTime';
import { hour } from '../time';

export const seedTimeZone = 'Europe/Stockholm';

/** Moments by the days from today and the hour on a Swedish clock. */
export function seedClock(now: number) {
  const today = localTimeOf(now, seedTimeZone).day;
  const noons = new Map<number, number>();
  const dayIn = (days: number) => addDays(today, days);
  const at = (days: number, hours: number) => {
    const noon = noons.get(days) ?? Date.parse(momentOf({ day: dayIn(days), minutes: 12 * 60 }, seedTimeZone));
    noons.set(days, noon);
    // Counting from noon keeps the hours of the day right when the clocks change at night. Noons
    // are remembered, as many rows share a day.
    return new Date(noon + (hours - 12) * hour).toISOString();
  };
  return { now, dayIn, at };
}

export type SeedClock = ReturnType<typeof seedClock>;

export const seedArena = 'Stockholm Riding Hall';
export const seedClip = '/pictures/clips/ride.mp4';
