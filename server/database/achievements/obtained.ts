/*
 * Compares what a person has done with what is already written down, and shapes achievements for
 * lists and pushes. `obtainEarned` stores and returns the new ones, each of which `noticeOf` can
 * turn into a push; `achievementsOf` reads the same stored dates and gives null for what is still
 * open.
 */
import type { OutgoingPush } from '../../hosted/push';
import type { Achievement } from '../../reference/achievements';
import type { Database } from '../database';
import type { Account, Language } from '../people/records';
import { achievementsOpenTo, reachedAt } from './deeds';

const badgeOf = (achievementId: string, origin: string) => `${origin}/pictures/badges/${achievementId}.svg`;

export function achievementsOf(database: Database, account: Account, language: Language, origin: string) {
  const obtained = database.records.achievements[account.id] ?? {};
  return achievementsOpenTo(account).map(({ id, heading, congratulation, groupName, quantity, theme }) => ({
    id,
    heading: heading[language],
    congratulation: congratulation[language],
    groupName: groupName[language],
    quantity,
    theme,
    iconLink: badgeOf(id, origin),
    obtained: obtained[id] ?? null,
  }));
}

/** Writes down what the person has newly earned. */
export function obtainEarned(database: Database, account: Account): Achievement[] {
  const { records } = database;
  // With nothing stored yet this is a fresh object that the records don't hold, so the loop below
  // has to assign it back. An account that has earned nothing thus gets no empty entry.
  const obtained = records.achievements[account.id] ?? {};
  // What already has a date is skipped, so a repeated call returns nothing new and keeps the first
  // date.
  const earned = achievementsOpenTo(account).filter(
    (achievement) => !obtained[achievement.id] && reachedAt(records, account, achievement) !== undefined,
  );
  for (const { id } of earned) {
    // The stored date is the moment of this check, not the time that `reachedAt` found.
    obtained[id] = new Date().toISOString();
    records.achievements[account.id] = obtained;
    database.changed();
  }
  return earned;
}

export const noticeOf = (achievement: Achievement, language: Language, origin: string): OutgoingPush => ({
  title: achievement.heading[language],
  body: achievement.congratulation[language],
  additionalData: {
    achievementId: achievement.id,
    achievementHeading: achievement.heading[language],
    achievementCongratulation: achievement.congratulation[language],
    achievementIcon: badgeOf(achievement.id, origin),
    achievementTheme: achievement.theme,
    achievementQuantity: achievement.quantity,
  },
});
