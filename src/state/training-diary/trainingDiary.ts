import { createReducer } from '@reduxjs/toolkit';
import { holdChecklists } from './checklists';
import { initialState } from './diaryState';
import { holdHorseEvents } from './horseEvents';
import { holdHorseStatistics } from './horseStatistics';
import { holdHorses } from './horses';

export const trainingDiary = createReducer(initialState, (builder) => {
  holdHorses(builder);
  holdHorseEvents(builder);
  holdHorseStatistics(builder);
  holdChecklists(builder);
});
