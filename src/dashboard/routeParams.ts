import type { ActivityType, CrmStudent, UserProfile } from '@/core/api';
import type { Undescribed } from '@/navigator/paramShapes';

export type CrmRouteParams = {
  PremiumCRMHome: undefined;
  StudentCard: { student: CrmStudent; isUnreadMessages?: boolean; profile?: UserProfile | null };
  Sessions: Undescribed;
  Income: Undescribed;
  /** The screen sets `currentTitle` to what it shows. */
  AnalyticsCRM: { type: string; defaultTabIndex: 0 | 1; currentTitle?: string };
  StudentSessionsList: { student: CrmStudent; setShowFilterModal?: (isShown: boolean) => void };
  StudentSearchList: undefined;
  /** `afterDecline` is called after any completed booking operation. */
  ActivityDetails: { type: ActivityType; id: string; afterDecline?: () => void };
  SelectedUserTransactions: Undescribed;
};
