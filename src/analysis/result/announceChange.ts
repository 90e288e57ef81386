import { AnalysesListDataSource } from '../AnalysesListDataSource';
import { AnalyticsProgressDataSource } from '../AnalyticsProgressDataSource';

/** The analysis is gone, or counts for another student or horse now. */
export const announceChange = (analysisId: string) => {
  AnalysesListDataSource.invalidate({ invalidateIds: [analysisId] });
  AnalyticsProgressDataSource.invalidate();
};
