export {
  dequeueAchievement,
  dequeueAllAchievements,
  enqueueAchievement,
  getAchievementToNotifyAbout,
} from './achievementNotification';
export { getAchievements, getAchievementsError, getAchievementsLoading, loadAchievements } from './achievements';
