import { useLoadAndQuitEvents } from '@/components/hooks';
import { ChoiceActionSheet } from '@/components/pickers';
import { HorseAccessLevel } from '@/core/api';
import { t } from '@/core/i18n';
import { trackDiaryEvent } from '@/core/usageEvents';

const PREFIX = 'd_horse_share_edit_access_bottom_container_';

const events: Record<HorseAccessLevel, string> = {
  readOnly: 'read_click',
  readOnlyWithAttachments: 'read_attach_click',
  readWrite: 'write_click',
  fullAccess: 'full_click',
};

export const accessLevelLabel = (level: HorseAccessLevel) => t(`TrainingDiary.SHARE_HORSE.ACCESS_LEVEL.${level}`);

type Props = { accessLevel?: HorseAccessLevel; onResolve(level: HorseAccessLevel | null): void };

export const AccessLevelPickerActionSheet = ({ accessLevel, onResolve }: Props) => {
  useLoadAndQuitEvents(PREFIX);
  const answer = (level: HorseAccessLevel | null) => {
    if (level) trackDiaryEvent(`${PREFIX}${events[level]}`);
    onResolve(level);
  };
  return (
    <ChoiceActionSheet
      title={t('TrainingDiary.SHARE_HORSE.SELECT_ACCESS_LEVEL')}
      value={accessLevel}
      choices={Object.values(HorseAccessLevel).map((value) => ({ value, text: accessLevelLabel(value) }))}
      onResolve={answer}
    />
  );
};
