import type { ActivityType, CrmStudent, UserProfile } from '@/core/api';
import type { Customer } from '@/invoice/routeParams';

export type CrmRouteParams = {
  PremiumCRMHome: undefined;
  StudentCard: { student: CrmStudent; isUnreadMessages?: boolean; profile?: UserProfile | null };
  Sessions: undefined;
  Income: undefined;
  /** The screen sets `currentTitle` to what it shows. */
  AnalyticsCRM: { type: string; defaultTabIndex: 0 | 1; currentTitle?: string };
  StudentSessionsList: { student: CrmStudent; setShowFilterModal?: (isShown: boolean) => void };
  StudentSearchList: undefined;
  /** `afterDecline` is called after any completed booking operation. */
  ActivityDetails: { type: ActivityType; id: string; afterDecline?: () => void };
  SelectedUserTransactions: { rider: Customer; profile?: UserProfile | null; isTrainer?: boolean };
};
