import { useEffect } from 'react';
import { ActionSheet } from '@/components/dialogs';
import { t } from '@/core/i18n';
import { trackDiaryEvent } from '@/core/usageEvents';

const Result = {
  CANCEL: 'CANCEL',
  CREATE_PLANNED_EVENT: 'CREATE_PLANNED_EVENT',
  CREATE_LOGGED_EVENT: 'CREATE_LOGGED_EVENT',
  START_TRACKING: 'START_TRACKING',
} as const;
type Result = keyof typeof Result;

const track = (action: string) => trackDiaryEvent(`d_horse_home_add_event_bottom_container_${action}`);

export const CreateHorseEventActionSheet = ({ onResolve }: { onResolve(result: Result): void }) => {
  useEffect(() => {
    track('load');
    return () => track('quit');
  }, []);

  const answer = (action: string, result: Result) => () => {
    track(action);
    onResolve(result);
  };

  return (
    <ActionSheet onCancel={answer('close_click', Result.CANCEL)}>
      <ActionSheet.Item
        text={t('TrainingDiary.CREATE_EVENT.PLANNED')}
        onPress={answer('plan_click', Result.CREATE_PLANNED_EVENT)}
      />
      <ActionSheet.Item
        text={t('TrainingDiary.CREATE_EVENT.LOGGED')}
        onPress={answer('log_click', Result.CREATE_LOGGED_EVENT)}
      />
      <ActionSheet.Item
        text={t('TrainingDiary.CREATE_EVENT.TRACKING')}
        onPress={answer('gps_click', Result.START_TRACKING)}
      />
    </ActionSheet>
  );
};

CreateHorseEventActionSheet.Result = Result;
