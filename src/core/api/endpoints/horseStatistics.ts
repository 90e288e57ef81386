import { get } from '../client';
import { path } from '../query';
import type { DetailedHorseStats, DiaryEventsCountStats } from '../records';

export const getPlannedTrainingStats = (horseId: string) =>
  get<DiaryEventsCountStats>(path`/trainingDiary/stats/planned/type?h=${horseId}`);

export const getLoggedTrainingStats = (horseId: string, grouping: 'type' | 'surface', since: string) =>
  get<DiaryEventsCountStats>(path`/trainingDiary/stats/logged/${grouping}?h=${horseId}&since=${since}`);

export const getLoggedTrainingStatsDetailedByType = (horseId: string, typeId: number, since: string) =>
  get<DetailedHorseStats>(
    path`/trainingDiary/stats/v2/logged/type/detailed?h=${horseId}&since=${since}&typeId=${typeId}`,
  );

export const getLoggedTrainingStatsDetailedBySurface = (horseId: string, surfaceId: number, since: string) =>
  get<DetailedHorseStats>(
    path`/trainingDiary/stats/v2/logged/surface/detailed?h=${horseId}&since=${since}&surfaceId=${surfaceId}`,
  );
