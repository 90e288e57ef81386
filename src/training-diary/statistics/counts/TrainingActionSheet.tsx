import { ActionSheet } from '@/components/dialogs';
import { t } from '@/core/i18n';

type Props = {
  title: string;
  loggedEventSelected: boolean;
  plannedEventSelected: boolean;
  onPressLoggedEvent: () => void;
  onPressPlannedEvent: () => void;
  onCancel: () => void;
};

export const TrainingActionSheet = (props: Props) => (
  <ActionSheet title={props.title} onCancel={props.onCancel}>
    <ActionSheet.CheckmarkItem
      text={t('TrainingDiary.LOGGED_EVENT')}
      checked={props.loggedEventSelected}
      onPress={props.onPressLoggedEvent}
    />
    <ActionSheet.CheckmarkItem
      text={t('TrainingDiary.PLANNED_EVENT')}
      checked={props.plannedEventSelected}
      onPress={props.onPressPlannedEvent}
    />
  </ActionSheet>
);
