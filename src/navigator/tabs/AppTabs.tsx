import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import { UserRole } from '@/core/settings';
import { useAppSelector } from '@/state/hooks';
import { getUserRole } from '@/state/profile';
import { RiderNavbarTabs } from './RiderNavbarTabs';
import { TrainerNavbarTabs } from './TrainerNavbarTabs';

/** The role's own bar; none before the profile is there. */
export const AppTabs = (props: BottomTabBarProps) => {
  const role = useAppSelector(getUserRole);
  if (role === UserRole.RIDER) return <RiderNavbarTabs {...props} />;
  if (role === UserRole.TRAINER) return <TrainerNavbarTabs {...props} />;
  return null;
};
