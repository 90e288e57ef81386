import type { HorseCreationParameters } from '@/core/api';
import { t } from '@/core/i18n';
import { BaseSearchableListScreen, type SearchableListScreenProps } from './BaseSearchableListScreen';
import { mostUsedThenAll } from './listSections';
import { withHorseCreationParams } from './withHorseCreationParams';

const getListSections = mostUsedThenAll('Disciplines', 'TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.DISCIPLINES_LABEL');

const DisciplineList = ({ disciplines, ...screen }: SearchableListScreenProps<number> & HorseCreationParameters) => (
  <BaseSearchableListScreen
    {...screen}
    analyticsPrefix="d_horse_info_disciplines"
    headerTitle={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.CHOOSE_DISCIPLINE_LABEL')}
    emptyListTitle={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.NO_DISCIPLINES_FOUND')}
    items={disciplines}
    getListSections={getListSections}
  />
);

const HorseDisciplineSelect = withHorseCreationParams(DisciplineList);

export default HorseDisciplineSelect;
