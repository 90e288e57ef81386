import { memo } from 'react';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getSuggestedTrainers, getSuggestedTrainersLoading, loadSuggestedTrainers } from '@/state/trainers';
import { SuggestionSection } from './SuggestionSection';
import { TRAINER_CARD_HEIGHT, TrainerCard } from './trainers/TrainerCard';
import { useLoadForInterests } from './useLoadForInterests';

export const SuggestedTrainers = memo(function SuggestedTrainers() {
  const trainers = useAppSelector(getSuggestedTrainers);
  const isLoading = useAppSelector(getSuggestedTrainersLoading);
  const dispatch = useAppDispatch();
  useLoadForInterests(() => dispatch(loadSuggestedTrainers()).catch(logUnhandled('SuggestedTrainers')));
  return (
    <SuggestionSection
      title={t('Feed.SUGGESTED_TRAINERS', { length: trainers?.length ?? 0 })}
      items={trainers}
      isLoading={isLoading}
      cardHeight={TRAINER_CARD_HEIGHT}
      renderCard={({ item }) => <TrainerCard item={item} />}
      onViewAll={() => NavigationService.navigate('AllSuggestedTrainers')}
    />
  );
});
