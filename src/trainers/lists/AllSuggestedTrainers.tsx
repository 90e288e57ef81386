import { memo } from 'react';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import {
  getSuggestedTrainers,
  getSuggestedTrainersBySpecificInterest,
  getSuggestedTrainersBySpecificInterestLoading,
  getSuggestedTrainersLoading,
} from '@/state/trainers';
import { TrainerList, TrainerRow } from '../TrainerList';

/** Whoever opens it has started the load. */
export default function AllSuggestedTrainers({ route }: ScreenProps<'AllSuggestedTrainers'>) {
  const isOfDiscipline = route.params?.specificDiscipline;
  const trainers = useAppSelector(isOfDiscipline ? getSuggestedTrainersBySpecificInterest : getSuggestedTrainers);
  const isLoading = useAppSelector(
    isOfDiscipline ? getSuggestedTrainersBySpecificInterestLoading : getSuggestedTrainersLoading,
  );

  if (isLoading) return <LoadingScreen />;
  if (!trainers) return <ErrorScreen />;
  return <TrainerList trainers={trainers} Row={SuggestedTrainerListItem} />;
}

const SuggestedTrainerListItem = memo(({ trainer }: { trainer: TrainerRecord }) => (
  <TrainerRow trainer={trainer} context={TrainerViewContext.SUGGESTED_TRAINER_CAROUSEL} />
));
