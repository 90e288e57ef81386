import type { ActionReducerMapBuilder } from '@reduxjs/toolkit';
import {
  type ApiResponse,
  type DetailedHorseStats,
  type DiaryEventsCountStats,
  getLoggedTrainingStats,
  getLoggedTrainingStatsDetailedBySurface,
  getLoggedTrainingStatsDetailedByType,
  getPlannedTrainingStats,
} from '@/core/api';
import { defineRequest } from '@/core/store';
import { trackPart } from '../trackPart';
import type { TrainingDiaryState } from './diaryState';

const loadingCounts =
  defineRequest<ApiResponse<DiaryEventsCountStats>>('LOAD_EVENTS_COUNT_STATS').inPart('eventsCounts');
const loadingDetails =
  defineRequest<ApiResponse<DetailedHorseStats>>('LOAD_DETAILED_HORSE_STATS').inPart('detailedStats');

export const loadPlannedTrainingsStats = (horseId: string) =>
  loadingCounts.send(() => getPlannedTrainingStats(horseId));
export const loadLoggedTrainingsStats = (horseId: string, groupBy: 'type' | 'surface', since: string) =>
  loadingCounts.send(() => getLoggedTrainingStats(horseId, groupBy, since));
export const loadLoggedTrainingsStatsDetailedByType = (horseId: string, typeId: number, since: string) =>
  loadingDetails.send(() => getLoggedTrainingStatsDetailedByType(horseId, typeId, since));
export const loadLoggedTrainingsStatsDetailedBySurface = (horseId: string, surfaceId: number, since: string) =>
  loadingDetails.send(() => getLoggedTrainingStatsDetailedBySurface(horseId, surfaceId, since));

export const holdHorseStatistics = (builder: ActionReducerMapBuilder<TrainingDiaryState>) => {
  trackPart(builder, loadingCounts, (state) => state.eventsCounts, {
    requested: (part) => {
      part.data = null;
    },
    succeeded: (part, { result }) => {
      part.data = result.data;
    },
  });
  trackPart(builder, loadingDetails, (state) => state.detailedStats, {
    requested: (part) => {
      part.data = null;
    },
    succeeded: (part, { result }) => {
      part.data = result.data;
    },
  });
};
