/*
 * Opens the shared first step for a trainer as step one of `STEPS_COUNT`, with
 * `RegistrationTrainerStep2` to follow; the count also gives the footer its pagination dots.
 */
import { UserRole } from '@/core/settings';
import type { ScreenProps } from '@/navigator/routeParams';
import { RegistrationFirstScreen } from './first-step/RegistrationFirstScreen';
import { STEPS_COUNT } from './trainer/TrainerStep';

export default function RegistrationTrainer({ navigation, route }: ScreenProps<'RegistrationTrainer'>) {
  return (
    <RegistrationFirstScreen
      type={UserRole.TRAINER}
      nextScreen="RegistrationTrainerStep2"
      stepsCount={STEPS_COUNT}
      navigation={navigation}
      params={route.params}
    />
  );
}
