import type { OutgoingPush } from '../../hosted/push';
import { achievements } from '../../reference/achievements';
import type { Database } from '../database';
import type { Account, Language } from '../people/records';

const badgeOf = (achievementId: string, origin: string) => `${origin}/pictures/badges/${achievementId}.svg`;

export function achievementsOf(database: Database, account: Account, language: Language, origin: string) {
  const obtained = database.records.achievements[account.id] ?? {};
  return achievements.map(({ heading, congratulation, groupName, ...achievement }) => ({
    ...achievement,
    heading: heading[language],
    congratulation: congratulation[language],
    groupName: groupName[language],
    iconLink: badgeOf(achievement.id, origin),
    obtained: obtained[achievement.id] ?? null,
  }));
}

/** Writes the achievement down; gives its notice, or null when the person has it already. */
export function obtain(
  database: Database,
  account: Account,
  achievementId: string,
  origin: string,
): OutgoingPush | null {
  const achievement = achievements.find(({ id }) => id === achievementId);
  const obtained = database.records.achievements[account.id] ?? {};
  if (!achievement || obtained[achievementId]) return null;
  database.records.achievements[account.id] = { ...obtained, [achievementId]: new Date().toISOString() };
  const heading = achievement.heading[account.language];
  const congratulation = achievement.congratulation[account.language];
  return {
    title: heading,
    body: congratulation,
    additionalData: {
      achievementId,
      achievementHeading: heading,
      achievementCongratulation: congratulation,
      achievementIcon: badgeOf(achievementId, origin),
      achievementTheme: achievement.theme,
      achievementQuantity: achievement.quantity,
    },
  };
}
