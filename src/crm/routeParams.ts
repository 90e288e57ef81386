import type { Undescribed } from '@/navigator/paramShapes';

export type CrmRouteParams = {
  PremiumCRMHome: undefined;
  StudentCard: Undescribed;
  Sessions: Undescribed;
  Income: Undescribed;
  /** The screen sets `currentTitle` to what it shows. */
  AnalyticsCRM: { type: string; defaultTabIndex: 0 | 1; currentTitle?: string };
  StudentSessionsList: { student: object; setShowFilterModal?: (isShown: boolean) => void };
  StudentSearchList: Undescribed;
  ActivityDetails: Undescribed;
  SelectedUserTransactions: Undescribed;
};
