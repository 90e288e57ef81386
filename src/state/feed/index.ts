export {
  getAchievementsStats,
  getDiaryWeekViewForAllMyHorsesState,
  getMostBookedTrainersData,
  getMostBookedTrainersError,
  getMostViewedTrainersData,
  getMostViewedTrainersError,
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
  loadSavedTopics,
  loadTopicDetails,
  loadTopics,
  loadTopicsForPremium,
  loadTopicsSeries,
  registerTopicView,
  removeSavedTopic,
  saveTopic,
  unlikeTopic,
} from './topics';
export { closeVideoDownloadToast, getCurrentToast, showVideoDownloadToast } from './videoDownloadToast';
