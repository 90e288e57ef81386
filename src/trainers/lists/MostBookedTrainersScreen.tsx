import { memo } from 'react';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import { interpolate } from '@/core/format';
import { t } from '@/core/i18n';
import { getMostBookedTrainersData, getMostBookedTrainersError, loadMostBookedTrainers } from '@/state/feed';
import { TrainerRow } from '../TrainerList';
import { RankedTrainers } from './RankedTrainers';

export default function MostBookedTrainersScreen() {
  return (
    <RankedTrainers
      load={loadMostBookedTrainers}
      select={getMostBookedTrainersData}
      selectFailed={getMostBookedTrainersError}
      Row={MostBookedTrainerListItem}
    />
  );
}

const MostBookedTrainerListItem = memo(({ trainer }: { trainer: TrainerRecord }) => (
  <TrainerRow
    trainer={trainer}
    context={TrainerViewContext.MOST_BOOKED}
    secondLine={interpolate(t('Feed.NUMBER_OF_TRAINER_BOOKINGS'), {
      numberOfBookings: trainer.numberOfTrainerBookings ?? 0,
    })}
  />
));
