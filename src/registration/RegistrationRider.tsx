/*
 * Opens the shared first step for a rider, with no next screen, so the account is made from that
 * step alone.
 */
import { UserRole } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { RegistrationFirstScreen } from './first-step/RegistrationFirstScreen';

export default function RegistrationRider({ navigation, route }: ScreenProps<'RegistrationRider'>) {
  return <RegistrationFirstScreen type={UserRole.RIDER} navigation={navigation} params={route.params} />;
}
