export interface AchievementRecords {
  /** When each account obtained an achievement, by account and achievement. */
  achievements: Record<string, Record<string, string>>;
}
