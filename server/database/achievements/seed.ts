/*
 * Builds the stored achievements for seeded accounts by running the ordinary `reachedAt` over
 * their seeded records, so the dates fit the seeded past.
 */
import type { Account } from '../people/records';
import { achievementsOpenTo, type DeedRecords, reachedAt } from './deeds';
import type { AchievementRecords } from './records';

const earnedBy = (account: Account, records: DeedRecords, now: number) =>
  achievementsOpenTo(account).flatMap((achievement) => {
    const time = reachedAt(records, account, achievement);
    // A deed's time may lie after `now`; the smaller of the two keeps an achievement from being
    // obtained in the future.
    return time === undefined ? [] : [[achievement.id, new Date(Math.min(time, now)).toISOString()] as const];
  });

/** Everybody has what their seeded past has earned them. */
export const seedAchievements = (accounts: Account[], records: DeedRecords, now: number): AchievementRecords => ({
  achievements: Object.fromEntries(
    accounts.map((account) => [account.id, Object.fromEntries(earnedBy(account, records, now))]),
  ),
});
