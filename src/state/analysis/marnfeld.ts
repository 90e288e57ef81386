import { createReducer } from '@reduxjs/toolkit';
import { type AnalysisResults, getRiderAnalysisResults as getResults } from '@/core/api';
import { apiRequest, defineAction, defineRequest } from '@/core/store';
import type { AppState } from '../types';

type Marnfeld = {
  analysisResults: {
    /** The analysis whose result screen is open. What comes for another one is dropped. */
    analysisId: string | null;
    data: AnalysisResults | null;
    isLoading: boolean;
    hasError: boolean;
  };
};

type Answer = { analysisResults: AnalysisResults };

/** `id` names the analysis that was changed. */
export type AnalysisResultsChanges = Pick<AnalysisResults, 'id'> &
  Partial<Pick<AnalysisResults, 'name' | 'date' | 'sharedWithUser' | 'horse'>>;

const initialState: Marnfeld = {
  analysisResults: { analysisId: null, data: null, isLoading: false, hasError: false },
};

const loading = defineRequest<Answer, { analysisId: string }>(
  'LOAD_ANALYSIS_RESULTS',
  'LOAD_ANALYSIS_RESULTS_SUCCESS',
  'LOAD_ANALYSIS_RESULTS_FAIL',
);
const refreshed = defineAction<{ analysisId: string; result: Answer }>('REFRESH_ANALYSIS_RESULTS_SUCCESS');
const updating = defineAction<{ data: AnalysisResultsChanges }>('UPDATE_ANALYSIS_RESULTS');

export const loadAnalysisResults = (analysisId: string) => loading.send(() => getResults(analysisId), { analysisId });
export const refreshAnalysisResults = (analysisId: string) =>
  apiRequest([refreshed.type], () => getResults(analysisId), { analysisId });
export const resetAnalysisResults = defineAction('RESET_ANALYSIS_RESULTS');
export const updateAnalysisResults = (data: AnalysisResultsChanges) => updating({ data });

const show = ({ analysisResults }: Marnfeld, { analysisId, result }: ReturnType<typeof refreshed>) => {
  if (analysisResults.analysisId !== analysisId) return;
  analysisResults.data = result.analysisResults;
  analysisResults.isLoading = false;
};

export const marnfeld = createReducer(initialState, (builder) => {
  builder
    .addCase(loading.requested, ({ analysisResults }, { analysisId }) => {
      analysisResults.analysisId = analysisId;
      analysisResults.isLoading = true;
      analysisResults.hasError = false;
    })
    .addCase(loading.succeeded, show)
    .addCase(refreshed, show)
    .addCase(loading.failed, ({ analysisResults }, { analysisId }) => {
      if (analysisResults.analysisId !== analysisId) return;
      analysisResults.isLoading = false;
      analysisResults.hasError = true;
    })
    .addCase(resetAnalysisResults, () => initialState)
    .addCase(updating, ({ analysisResults }, { data }) => {
      if (analysisResults.data?.id === data.id) Object.assign(analysisResults.data, data);
    });
});

export const getRiderAnalysisResults = (state: AppState) => state.marnfeld.analysisResults;
