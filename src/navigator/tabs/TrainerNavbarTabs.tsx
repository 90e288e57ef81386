import { isAnyActivityPending } from '@/state/activities';
import { useAppSelector } from '@/state/hooks';
import { isPayoutSetupUnfinished } from '@/state/payout-account';
import { TabRow, type TabSelection } from './TabRow';
import type { TabName } from './tabStacks';
import { withTabBarHelpers } from './withTabBarHelpers';

const tabs: readonly TabName[] = ['Feed', 'Tools', 'PremiumCRM', 'Trainers', 'Activity'];

const Buttons = (selection: TabSelection) => {
  const Activity = useAppSelector(isAnyActivityPending);
  const PremiumCRM = useAppSelector(isPayoutSetupUnfinished);
  return <TabRow {...selection} tabs={tabs} pending={{ Activity, PremiumCRM }} />;
};

export const TrainerNavbarTabs = withTabBarHelpers(Buttons);
