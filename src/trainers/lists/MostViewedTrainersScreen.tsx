import { memo } from 'react';
import { type TrainerRecord, TrainerViewContext } from '@/core/api';
import { interpolate } from '@/core/format';
import { t } from '@/core/i18n';
import { getMostViewedTrainersData, getMostViewedTrainersError, loadMostViewedTrainers } from '@/state/feed';
import { TrainerRow } from '../TrainerList';
import { RankedTrainers } from './RankedTrainers';

export default function MostViewedTrainersScreen() {
  return (
    <RankedTrainers
      load={loadMostViewedTrainers}
      select={getMostViewedTrainersData}
      selectFailed={getMostViewedTrainersError}
      Row={MostViewedTrainerListItem}
    />
  );
}

const MostViewedTrainerListItem = memo(({ trainer }: { trainer: TrainerRecord }) => (
  <TrainerRow
    trainer={trainer}
    context={TrainerViewContext.MOST_VIEWED}
    secondLine={interpolate(t('Feed.NUMBER_OF_TRAINER_VIEWS'), { numberOfViews: trainer.numberOfProfileViews ?? 0 })}
  />
));
