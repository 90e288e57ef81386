import { AnalysesListDataSource } from '@/analysis/AnalysesListDataSource';
import { AnalyticsProgressDataSource } from '@/analysis/AnalyticsProgressDataSource';
import { invalidateActivities } from '@/state/activities';
import type { AppDispatch } from '@/state/types';

/** Analyses and lessons show the name and the picture of their horse. */
export const announceHorseChange = (dispatch: AppDispatch) => {
  dispatch(invalidateActivities());
  AnalysesListDataSource.invalidate();
  AnalyticsProgressDataSource.invalidate();
};
