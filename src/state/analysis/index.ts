export {
  getRiderAnalysisResults,
  loadAnalysisResults,
  refreshAnalysisResults,
  resetAnalysisResults,
  updateAnalysisResults,
} from './marnfeld';
