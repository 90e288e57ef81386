export {
  type AnalysisResultsChanges,
  loadAnalysisResults,
  refreshAnalysisResults,
  resetAnalysisResults,
  updateAnalysisResults,
} from './marnfeld';
export { getRiderAnalysisResults } from './selectors';
