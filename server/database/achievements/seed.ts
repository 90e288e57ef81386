import { riderId } from '../seedIds';
import { day } from '../time';
import type { AchievementRecords } from './records';

export const seedAchievements = (now: number): AchievementRecords => ({
  achievements: { [riderId]: { '1_logged_event': new Date(now - 6 * day).toISOString() } },
});
