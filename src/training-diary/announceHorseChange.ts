import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { AnalyticsProgressDataSource } from '@/analysis/AnalyticsProgressDataSource';

/** Each analysis shows the name and the picture of its horse. */
export const announceHorseChange = () => {
  AnalysesListDataSource.invalidate();
  AnalyticsProgressDataSource.invalidate();
};
