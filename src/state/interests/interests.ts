import { createReducer, createSelector } from '@reduxjs/toolkit';
import { type DisciplineInfo, getInterests as getInterestCatalogue } from '@/core/api';
import { defineRequest } from '@/core/store';
import { trackRequest } from '../trackRequest';
import type { AppState } from '../types';

type OnboardingQuestionary = { loading: boolean; data: DisciplineInfo[] };

const initialState: OnboardingQuestionary = { loading: false, data: [] };

/** The disciplines among the trainer suggestions are the same catalogue: either load fills both. */
export const loadingInterests = defineRequest<DisciplineInfo[]>(
  'GET_INTERESTS',
  'GET_INTERESTS_SUCCESS',
  'GET_INTERESTS_ERROR',
);

export const getRiderInterests = () => loadingInterests.send(getInterestCatalogue);

export const onboardingQuestionary = createReducer(initialState, (builder) => {
  trackRequest(builder, loadingInterests, {
    loading: 'loading',
    succeeded: (state, { result }) => {
      state.data = result;
    },
  });
});

export const getInterestsLoading = (state: AppState) => state.onboardingQuestionary.loading;
export const getInterests = createSelector([(state: AppState) => state.onboardingQuestionary.data], (catalogue) =>
  catalogue.filter(({ showInRegistration }) => showInRegistration),
);
