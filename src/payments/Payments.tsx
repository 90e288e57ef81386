import { UserRole } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { getUserRole } from '@/state/profile';
import { TrainerPayments } from './account/TrainerPayments';
import { RiderPayments } from './cards/RiderPayments';

export default function Payments({ route }: Pick<ScreenProps<'Payments'>, 'route'>) {
  const role = useAppSelector(getUserRole);
  if (role === UserRole.RIDER) return <RiderPayments />;
  if (role === UserRole.TRAINER) return <TrainerPayments showOnboardingMessage={route.params?.showOnboardingMessage} />;
  return null;
}
