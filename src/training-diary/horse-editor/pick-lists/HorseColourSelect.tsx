import {
  BaseSearchableListScreen,
  type SearchableListScreenProps,
  withHorseCreationParams,
} from '@/components/searchable-list';
import type { HorseCreationParameters, HorseParameterItem } from '@/core/api';
import { t } from '@/core/i18n';

const getListSections = (data: readonly HorseParameterItem[]) =>
  data.length > 0
    ? [{ id: 'colours', categoryTitle: t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.COLOURS_LABEL'), data }]
    : [];

const ColourList = ({ colours, ...screen }: SearchableListScreenProps<number> & HorseCreationParameters) => (
  <BaseSearchableListScreen
    {...screen}
    analyticsPrefix="d_horse_info_colours"
    headerTitle={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.CHOOSE_COLOUR_LABEL')}
    emptyListTitle={t('TrainingDiary.HORSE_DATA.HORSE_INFO_TAB.NO_COLOURS_FOUND')}
    items={colours}
    getListSections={getListSections}
  />
);

const HorseColourSelect = withHorseCreationParams(ColourList);

export default HorseColourSelect;
