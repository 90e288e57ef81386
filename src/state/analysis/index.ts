export {
  type AnalysisResultsChanges,
  getRiderAnalysisResults,
  loadAnalysisResults,
  refreshAnalysisResults,
  resetAnalysisResults,
  updateAnalysisResults,
} from './marnfeld';
