import { useMemo, useState } from 'react';
import { useCloseScreen } from '@/components/hooks';
import { UploadingProgressIndicator } from '@/components/screen-states';
import { type HorseEventWriteBody, LOGGED_EVENT } from '@/core/api';
import { t } from '@/core/i18n';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppSelector } from '@/state/hooks';
import { getMyHorsesByIds } from '@/state/training-diary';
import { HorseEvent } from '../event-form/HorseEvent';
import { useEventCreation } from './useEventCreation';
import { hiddenForm, useKindUsageEvents } from './useEventScreen';

export default function CreateHorseEvent({ route }: ScreenProps<'CreateHorseEvent'>) {
  const { eventType, horsesIds, defaultValues, onHorseEventCreated } = route.params;
  const horses = useAppSelector(useMemo(() => getMyHorsesByIds(horsesIds), [horsesIds]));
  const [isLoggedEvent, setLoggedEvent] = useState(eventType === LOGGED_EVENT);
  const { createEvent, uploadProgress } = useEventCreation();
  const closeScreen = useCloseScreen();
  useKindUsageEvents('add', isLoggedEvent);

  const save = async (body: HorseEventWriteBody) => {
    if (!(await createEvent(body))) return false;
    onHorseEventCreated?.(body);
    closeScreen();
    return true;
  };
  const handleRequestedEventTypeSwitch = () => {
    setLoggedEvent(!isLoggedEvent);
    return true;
  };

  const areSeveral = horses.length > 1;
  return (
    <>
      {uploadProgress && (
        <UploadingProgressIndicator
          progressData={uploadProgress}
          headerText={t('TrainingDiary.UPLOADING_ATTACHMENTS')}
        />
      )}
      <HorseEvent
        isLoggedEvent={isLoggedEvent}
        headerTitleText={t(isLoggedEvent ? 'TrainingDiary.NEW_LOGGED_TRAINING' : 'TrainingDiary.NEW_PLANNED_TRAINING')}
        headerSubtitleText={areSeveral ? t('TrainingDiary.X_HORSES', { count: horses.length }) : horses[0]?.name}
        headerPhotoUrl={areSeveral ? null : horses[0]?.avatar}
        horsesIds={horsesIds}
        defaultValues={defaultValues}
        hidePrivateNotes={!horses.every(({ allowedActions }) => allowedActions.privateNotes)}
        onSave={save}
        askForEventTypeSwitch={handleRequestedEventTypeSwitch}
        style={uploadProgress && hiddenForm}
      />
    </>
  );
}
