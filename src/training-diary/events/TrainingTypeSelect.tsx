import {
  BaseSearchableListScreen,
  type ListSection,
  type SearchableListScreenProps,
} from '@/components/searchable-list';
import type { TrainingType } from '@/core/api';
import { t } from '@/core/i18n';
import { withHorseEventCreationParams } from '../event-form/withHorseEventCreationParams';

const groupOf = ({ categoryId }: TrainingType) => (categoryId === 'riding' ? 'riding' : 'other');

/** The groups stand in the order of their first types. */
const getListSections = (types: readonly TrainingType[]): ListSection<TrainingType>[] =>
  [...new Set(types.map(groupOf))].map((categoryId) => ({
    categoryId,
    categoryTitle: t(`TrainingDiary.TRAINING_TYPE_CATEGORY.${categoryId}`),
    data: types.filter((type) => groupOf(type) === categoryId),
    showMoreLessEnabled: categoryId === 'riding',
  }));

const TrainingTypeSelect = withHorseEventCreationParams<SearchableListScreenProps<number>>(
  ({ navigation, route, trainingTypes }) => (
    <BaseSearchableListScreen
      navigation={navigation}
      route={route}
      analyticsPrefix="d_horse_event_type"
      headerTitle={t('TrainingDiary.SELECT_TRAINING_TYPE')}
      emptyListTitle={t('TrainingDiary.NO_TRAINING_TYPES_FOUND')}
      items={trainingTypes}
      getListSections={getListSections}
      showItemsIcons
      showMoreLessEnabled
    />
  ),
);

export default TrainingTypeSelect;
