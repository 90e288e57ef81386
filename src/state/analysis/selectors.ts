import type { AppState } from '../types';

export const getRiderAnalysisResults = (state: AppState) => state.marnfeld.analysisResults;
