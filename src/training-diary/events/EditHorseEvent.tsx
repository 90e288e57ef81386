import { useEffect, useEffectEvent, useMemo, useState } from 'react';
import { promiseDialog } from '@/components/dialogs';
import { ErrorScreen, LoadingScreen, UploadingProgressIndicator } from '@/components/screen-states';
import { LOGGED_EVENT } from '@/core/api';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import type { ScreenProps } from '@/navigator/routeParams';
import { useAppDispatch, useAppSelector } from '@/state/hooks';
import { getDeleteHorseEventLoading, getMyHorseById, loadMyHorses } from '@/state/training-diary';
import { HorseEvent } from '../event-form/HorseEvent';
import { LoggedInFutureErrorModal } from './editDialogs';
import { useEventEditing } from './useEventEditing';
import { hiddenForm, useKindUsageEvents } from './useEventScreen';
import { useLoadedEvent } from './useLoadedEvent';

export default function EditHorseEvent({ route }: ScreenProps<'EditHorseEvent'>) {
  const { horseId, ...listeners } = route.params;
  const horsesIds = useMemo(() => [horseId], [horseId]);
  // The event of a horse that isn't among the person's can only be looked at.
  const horse = useAppSelector(getMyHorseById(horseId));
  const rights = horse?.allowedActions;
  const hasPrivateNotes = rights?.privateNotes ?? false;
  const isDeleting = useAppSelector(getDeleteHorseEventLoading);

  // An analysis' reminder may lead here before the horses were loaded, or to one that was shared since.
  const dispatch = useAppDispatch();
  const loadMissingHorse = useEffectEvent(() => {
    if (!horse) dispatch(loadMyHorses()).catch(logUnhandled('EditHorseEvent'));
  });
  useEffect(() => loadMissingHorse(), []);

  const loaded = useLoadedEvent(route.params);
  const { event } = loaded;
  const { applyEditChanges, handleDelete, uploadProgress } = useEventEditing(loaded, { ...listeners, hasPrivateNotes });

  const [isSwitchedToLogged, setSwitchedToLogged] = useState(false);
  const isLoggedEvent = event?.eventType === LOGGED_EVENT || isSwitchedToLogged;
  useKindUsageEvents('edit', isLoggedEvent);

  const handleEventTypeSwitchRequest = async () => {
    if (event?.eventType === LOGGED_EVENT) {
      await promiseDialog(LoggedInFutureErrorModal);
      return false;
    }
    setSwitchedToLogged(!isSwitchedToLogged);
    return true;
  };

  if (loaded.failure === 'gone') {
    return <ErrorScreen showHeader errorMessage={t('TrainingDiary.EVENT_DOES_NOT_EXIST')} />;
  }
  if (loaded.failure) return <ErrorScreen showHeader onTryAgain={loaded.load} />;
  if (uploadProgress) {
    return (
      <UploadingProgressIndicator progressData={uploadProgress} headerText={t('TrainingDiary.UPLOADING_ATTACHMENTS')} />
    );
  }
  if (!event) return <LoadingScreen showHeader size="large" />;
  return (
    <>
      {isDeleting && <LoadingScreen showHeader size="large" />}
      <HorseEvent
        key={loaded.formKey}
        isLoggedEvent={isLoggedEvent}
        headerTitleText={t(isLoggedEvent ? 'TrainingDiary.LOGGED_TRAINING' : 'TrainingDiary.PLANNED_TRAINING')}
        headerSubtitleText={horse?.name}
        headerPhotoUrl={horse?.avatar}
        horsesIds={horsesIds}
        event={event}
        analyses={event.analyses}
        isReadOnly={!rights?.updateEvents}
        hideAttachments={!rights?.readEventsAttachments}
        hidePrivateNotes={!hasPrivateNotes}
        onSave={rights?.updateEvents ? (body) => applyEditChanges(event, body) : undefined}
        onDelete={rights?.deleteEvents ? () => handleDelete(event) : undefined}
        askForEventTypeSwitch={handleEventTypeSwitchRequest}
        style={isDeleting && hiddenForm}
      />
    </>
  );
}
