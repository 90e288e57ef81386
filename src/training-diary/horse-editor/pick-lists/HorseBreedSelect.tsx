import {
  BaseSearchableListScreen,
  mostUsedThenAll,
  type SearchableListScreenProps,
  withHorseCreationParams,
} from '@/components/searchable-list';
import type { HorseCreationParameters } from '@/core/api';
import { t } from '@/core/i18n';

const getListSections = mostUsedThenAll('Breeds', 'TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.BREEDS_LABEL');

const BreedList = ({ breeds, ...screen }: SearchableListScreenProps<number> & HorseCreationParameters) => (
  <BaseSearchableListScreen
    {...screen}
    analyticsPrefix="d_horse_info_breeds"
    headerTitle={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.CHOOSE_BREED_LABEL')}
    emptyListTitle={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.NO_BREEDS_FOUND')}
    items={breeds}
    getListSections={getListSections}
  />
);

const HorseBreedSelect = withHorseCreationParams(BreedList);

export default HorseBreedSelect;
