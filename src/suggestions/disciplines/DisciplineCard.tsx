import { memo } from 'react';
import type { DisciplineInfo } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { NavigationService } from '@/navigator/NavigationService';
import { useAppDispatch } from '@/state/hooks';
import { loadSuggestedTrainersBySpecificInterest } from '@/state/trainers';
import { SuggestionCard } from '../SuggestionCard';
import { DisciplineBanner } from './DisciplineBanner';

export const DISCIPLINE_CARD_HEIGHT = 180;

export const DisciplineCard = memo(function DisciplineCard({ item: discipline }: { item: DisciplineInfo }) {
  const dispatch = useAppDispatch();
  const findTrainer = () => {
    dispatch(loadSuggestedTrainersBySpecificInterest(discipline.id)).catch(logUnhandled('DisciplineCard'));
    NavigationService.navigate('AllSuggestedTrainers', { specificDiscipline: true });
  };
  return (
    <SuggestionCard
      height={DISCIPLINE_CARD_HEIGHT}
      name={discipline.displayName}
      onPress={() => NavigationService.navigate('DisciplineDetails', { id: discipline.id })}
      buttonText={t('Feed.FIND_TRAINER')}
      onButtonPress={findTrainer}
    >
      <DisciplineBanner discipline={discipline} />
    </SuggestionCard>
  );
});
