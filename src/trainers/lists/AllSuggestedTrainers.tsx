import { memo } from 'react';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { getSuggestedTrainers, getSuggestedTrainersBySpecificInterest } from '@/state/trainers';
import { TrainerList, TrainerRow } from '../TrainerList';

/** Whoever opens it has started the load. */
export default function AllSuggestedTrainers({ route }: ScreenProps<'AllSuggestedTrainers'>) {
  const trainers = useAppSelector(
    route.params?.specificDiscipline ? getSuggestedTrainersBySpecificInterest : getSuggestedTrainers,
  );
  return <TrainerList trainers={trainers} Row={SuggestedTrainerListItem} />;
}

const SuggestedTrainerListItem = memo(({ trainer }: { trainer: TrainerRecord }) => (
  <TrainerRow trainer={trainer} context={TrainerViewContext.SUGGESTED_TRAINER_CAROUSEL} />
));
