export const SelectInterests = {
  TITLE: "Now you're getting started, what else would you <circle>like to do?</circle>",
  SUBTITLE: 'Please choose among the options below:',
  LOG_PLAN_ACTIVITIES_CARD_TITE: 'Plan and log activities',
  TRACK_GPS_CARD_TITE: 'Track your rides with GPS',
  KORVANE_ANALYTICS: 'Analyse & improve my seat',
  DIGITAL_TRAINING_CARD_TITE: 'Digital training',
  GATHER_KNOWLEDGE_CARD_TITE: 'Watch webinars and videos',
  ADD_MORE_HORSE_INFO_CARD_TITE: 'Add more info about your horse',
};
