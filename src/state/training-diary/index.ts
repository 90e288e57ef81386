export {
  createChecklist,
  deleteChecklist,
  loadAutoCompleteChecklistItems,
  loadChecklists,
  loadLists,
  resetAutoCompleteChecklistItems,
  updateChecklist,
} from './checklists';
export {
  convertPlannedHorseEventToLogged,
  createLoggedEvent,
  createPlannedEvent,
  deleteHorseEvent,
  deleteHorseEventsSequence,
  editLoggedHorseEvent,
  editPlannedHorseEvent,
  loadHorseEvent,
  loadHorseEventCreationParams,
  loadHorseEventsBegin,
  loadHorseEventsFailed,
  loadHorseEventsSuccess,
  patchLoadedHorseEventData,
} from './horseEvents';
export {
  loadLoggedTrainingsStats,
  loadLoggedTrainingsStatsDetailedBySurface,
  loadLoggedTrainingsStatsDetailedByType,
  loadPlannedTrainingsStats,
} from './horseStatistics';
export {
  createHorse,
  createHorseBelonging,
  editHorse,
  finishHorseSaving,
  loadHorseCreationParams,
  loadHorseDailyFeeds,
  loadHorsesNearestScheduledReminders,
  loadMyHorses,
  refreshMyHorses,
  refreshMyHorsesQuietly,
  resetHorseDailyFeeds,
  resetHorsesNearestScheduledReminders,
  setSelectedHorses,
  showHorsesAgain,
  showOnlyHorses,
  startHorseSaving,
} from './horses';
export * from './selectors';
