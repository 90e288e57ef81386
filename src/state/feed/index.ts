export {
  getAchievementsStats,
  getDiaryWeekViewForAllMyHorsesState,
  getMostBookedTrainersData,
  getMostViewedTrainersData,
  getNearestSlotsStats,
  getSessionsStats,
  getStatsError,
  getStatsLoading,
  getTopicsInterestsError,
  getTopicsInterestsList,
  getTopicsInterestsLoading,
  loadMostBookedTrainers,
  loadMostViewedTrainers,
  loadTopicsInterests,
  loadUserStats,
  loadWeekHorseEventsForAllMyHorses,
} from './riderFeed';
export * from './topicSelectors';
export {
  likeTopic,
  loadAllInterests,
  loadSavedTopics,
  loadTopicDetails,
  loadTopics,
  loadTopicsForPremium,
  loadTopicsSeries,
  registerTopicView,
  removeSavedTopic,
  saveTopic,
  type TopicLikesAndSaves,
  unlikeTopic,
} from './topics';
export { closeVideoDownloadToast, getCurrentToast, showVideoDownloadToast } from './videoDownloadToast';
