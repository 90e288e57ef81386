import { createReducer } from '@reduxjs/toolkit';
import { type AchievementRecord, getAchievements as getAchievementList } from '@/core/api';
import { defineRequest } from '@/core/store';
import { trackPart } from '../trackPart';
import type { AppState } from '../types';

type AchievementsState = { data: AchievementRecord[] | null; loading: boolean; error: boolean };

const initialState: AchievementsState = { data: null, loading: true, error: false };

const loadingAchievements = defineRequest<AchievementRecord[]>('LOAD_ACHIEVEMENTS');

export const loadAchievements = () => loadingAchievements.send(getAchievementList);

export const achievements = createReducer(initialState, (builder) => {
  trackPart(builder, loadingAchievements, (state) => state, {
    succeeded: (state, { result }) => {
      state.data = result;
    },
  });
});

export const getAchievements = (state: AppState) => state.achievements.data;
export const getAchievementsLoading = (state: AppState) => state.achievements.loading;
export const getAchievementsError = (state: AppState) => state.achievements.error;
