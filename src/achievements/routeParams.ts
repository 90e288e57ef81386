export type AchievementsRouteParams = {
  Achievements: undefined;
};
