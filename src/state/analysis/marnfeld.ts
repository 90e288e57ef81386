import { createReducer } from '@reduxjs/toolkit';
import { type AnalysisResults, getRiderAnalysisResults as getResults, isOutOfReach } from '@/core/api';
import { defineAction, defineRequest } from '@/core/store';
import { getUserId } from '../profile';
import type { AppState } from '../types';

type Entry = {
  data: AnalysisResults | null;
  isLoading: boolean;
  hasError: boolean;
  /** Deleted or withdrawn, maybe while it was shown. */
  isGone?: boolean;
  /** The number of the request that `data` came from. */
  answered?: number;
};

/** By id, the analyses whose result screens are open: two tabs can each hold one. What comes for another is dropped. */
type Marnfeld = { analysisResults: Record<string, Entry> };

type Answer = { analysisResults: AnalysisResults };
type Question = { analysisId: string; asked: number };

/** `id` names the analysis that was changed. */
type AnalysisResultsChanges = Pick<AnalysisResults, 'id'> &
  Partial<Pick<AnalysisResults, 'name' | 'date' | 'sharedWithUser' | 'horse'>>;

const initialState: Marnfeld = { analysisResults: {} };
const notOpen: Entry = { data: null, isLoading: false, hasError: false };

const loading = defineRequest<Answer, Question>(
  'LOAD_ANALYSIS_RESULTS',
  'LOAD_ANALYSIS_RESULTS_SUCCESS',
  'LOAD_ANALYSIS_RESULTS_FAIL',
);
const refreshing = defineRequest<Answer, Question>('REFRESH_ANALYSIS_RESULTS');
const resetting = defineAction<{ analysisId: string }>('RESET_ANALYSIS_RESULTS');
const updating = defineAction<{ data: AnalysisResultsChanges }>('UPDATE_ANALYSIS_RESULTS');

let requests = 0;
const ask = (analysisId: string): Question => ({ analysisId, asked: ++requests });

export const loadAnalysisResults = (analysisId: string) => loading.send(() => getResults(analysisId), ask(analysisId));
export const refreshAnalysisResults = (analysisId: string) =>
  refreshing.send(() => getResults(analysisId), ask(analysisId));
export const resetAnalysisResults = (analysisId: string) => resetting({ analysisId });
export const updateAnalysisResults = (data: AnalysisResultsChanges) => updating({ data });

const show = ({ analysisResults }: Marnfeld, { analysisId, asked, result }: ReturnType<typeof loading.succeeded>) => {
  const entry = analysisResults[analysisId];
  if (!entry || asked < (entry.answered ?? 0)) return;
  analysisResults[analysisId] = { ...notOpen, data: result.analysisResults, answered: asked };
};

export const marnfeld = createReducer(initialState, (builder) => {
  builder
    .addCase(loading.requested, ({ analysisResults }, { analysisId }) => {
      analysisResults[analysisId] = { ...notOpen, ...analysisResults[analysisId], isLoading: true, hasError: false };
    })
    .addCase(loading.succeeded, show)
    .addCase(refreshing.succeeded, show)
    .addCase(loading.failed, ({ analysisResults }, { analysisId, error }) => {
      const entry = analysisResults[analysisId];
      if (entry?.isLoading) Object.assign(entry, { isLoading: false, hasError: true, isGone: isOutOfReach(error) });
    })
    .addCase(refreshing.failed, ({ analysisResults }, { analysisId, error }) => {
      const entry = analysisResults[analysisId];
      if (entry && isOutOfReach(error)) entry.isGone = true;
    })
    .addCase(resetting, ({ analysisResults }, { analysisId }) => {
      delete analysisResults[analysisId];
    })
    .addCase(updating, ({ analysisResults }, { data }) => {
      const shown = analysisResults[data.id]?.data;
      if (shown) Object.assign(shown, data);
    });
});

export const getRiderAnalysisResults = (state: AppState, analysisId: string) =>
  state.marnfeld.analysisResults[analysisId] ?? notOpen;

/** Only the trainer who made an analysis may rename or delete it. */
export const wasSentToMe = (state: AppState, analysisId: string) => {
  const receiver = getRiderAnalysisResults(state, analysisId).data?.sharedWithUser;
  return Boolean(receiver) && receiver?.id === getUserId(state);
};
