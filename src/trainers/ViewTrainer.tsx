import { useEffect, useEffectEvent } from 'react';
import { postTrainerProfileViewed } from '@/core/api';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { isRider } from '@/state/profile';
import { Trainer } from './Trainer';

export default function ViewTrainer({ route }: ScreenProps<'ViewTrainer'>) {
  const { profile, context } = route.params;
  const isViewedByRider = useAppSelector(isRider);

  const report = useEffectEvent((trainerId: string) => {
    if (isViewedByRider && context) postTrainerProfileViewed(trainerId, context).catch(logUnhandled('ViewTrainer'));
  });
  useEffect(() => report(profile.id), [profile.id]);

  // A link may bring another trainer to the open screen.
  return <Trainer key={profile.id} otherTrainerProfile={profile} />;
}
