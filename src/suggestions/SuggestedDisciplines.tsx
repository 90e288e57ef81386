import { memo } from 'react';
import { interpolate } from '@/core/format';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getSuggestedDisciplines, getSuggestedDisciplinesLoading, loadSuggestedDisciplines } from '@/state/trainers';
import { DISCIPLINE_CARD_HEIGHT, DisciplineCard } from './disciplines/DisciplineCard';
import { SuggestionSection } from './SuggestionSection';
import { useLoadForInterests } from './useLoadForInterests';

export const SuggestedDisciplines = memo(function SuggestedDisciplines() {
  const disciplines = useAppSelector(getSuggestedDisciplines);
  const isLoading = useAppSelector(getSuggestedDisciplinesLoading);
  const dispatch = useAppDispatch();
  useLoadForInterests(() => dispatch(loadSuggestedDisciplines()).catch(logUnhandled('SuggestedDisciplines')));
  return (
    <SuggestionSection
      title={interpolate(t('Feed.SUGGESTED_DISCIPLINES'), { length: disciplines?.length ?? 0 })}
      items={disciplines}
      isLoading={isLoading}
      cardHeight={DISCIPLINE_CARD_HEIGHT}
      renderCard={({ item }) => <DisciplineCard item={item} />}
      onViewAll={() => NavigationService.navigate('DisciplinesList')}
    />
  );
});
