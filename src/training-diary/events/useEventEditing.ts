import { useState } from 'react';
import { promiseDialog } from '@/components/dialogs';
import { askForAnotherTry, useAnotherTry } from '@/components/dialogs/useAnotherTry';
import { useCloseScreen, useIsMounted } from '@/components/hooks';
import {
  deleteHorseEventAttachment,
  type HorseEventRecord,
  type HorseEventWriteBody,
  ignoreGone,
  isEventGone,
  PLANNED_EVENT,
} from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { t } from '@/core/i18n';
import { createLogger, describeFailure } from '@/core/log';
import { useAppDispatch } from '@/state/hooks';
import {
  convertPlannedHorseEventToLogged,
  deleteHorseEvent,
  deleteHorseEventsSequence,
  editLoggedHorseEvent,
  editPlannedHorseEvent,
} from '@/state/training-diary';
import { useUploadAttachments } from '../attachments/useUploadAttachments';
import { isLoggedBody } from '../event-form/writeBody';
import type { EditCallbacks } from '../HorseEventCalendar';
import { createPatch } from './createPatch';
import { ConfirmDeleteEventModal, DeleteSubsequentModal, SubsequentResult, UpdateSubsequentModal } from './editDialogs';
import type { LoadedEvent } from './useLoadedEvent';

const logger = createLogger('EditHorseEvent');

type Rights = { hasPrivateNotes: boolean };

/** The request that makes the change; nothing when the person takes it back. */
const chooseChange = async (event: HorseEventRecord, body: HorseEventWriteBody, rights: Rights) => {
  if (isLoggedBody(body)) {
    const change = event.eventType === PLANNED_EVENT ? convertPlannedHorseEventToLogged : editLoggedHorseEvent;
    return change(event.id, createPatch(event, body, rights));
  }
  const patch = createPatch(event, body, rights);
  if (!event.recurrence) return editPlannedHorseEvent(event.id, patch);
  const answer = await promiseDialog(UpdateSubsequentModal);
  if (!answer || answer === SubsequentResult.cancel) return undefined;
  return editPlannedHorseEvent(event.id, { ...patch, updateSubsequentToo: answer === SubsequentResult.allEvents });
};

const chooseDeletion = async ({ id, recurrence }: HorseEventRecord) => {
  const answer = await (recurrence ? promiseDialog(DeleteSubsequentModal) : promiseDialog(ConfirmDeleteEventModal));
  if (!answer || answer === SubsequentResult.cancel) return undefined;
  const subsequentToo = answer === SubsequentResult.allEvents;
  return { subsequentToo, action: subsequentToo ? deleteHorseEventsSequence(id) : deleteHorseEvent(id) };
};

type Setting = Rights & EditCallbacks;

export const useEventEditing = (
  loaded: LoadedEvent,
  { onHorseEventSaved, onHorseEventDeleted, ...rights }: Setting,
) => {
  const dispatch = useAppDispatch();
  const { saveOrTell } = useAnotherTry('command');
  const closeScreen = useCloseScreen();
  const isMounted = useIsMounted();
  const { uploadAttachments, uploadProgress } = useUploadAttachments();
  // Not read from `uploadProgress`, which keeps its last report after the upload.
  const [isChangingFiles, setChangingFiles] = useState(false);

  /** Gives whether all went through. After a failure the person may have the rest done, also from elsewhere. */
  const changeFiles = async (eventId: string, { newAttachments, removedAttachments }: HorseEventWriteBody) => {
    const isSamePerson = TokenStore.rememberSignIn();
    const left = [
      ...newAttachments.map((file) => () => uploadAttachments(eventId, [file])),
      ...removedAttachments.map(
        ({ id }) =>
          () =>
            deleteHorseEventAttachment(eventId, id).catch(ignoreGone),
      ),
    ];
    const changeRest = async (): Promise<boolean> => {
      setChangingFiles(newAttachments.length > 0);
      try {
        for (const change of [...left]) {
          await change();
          left.shift();
        }
        return true;
      } catch (error) {
        logger.error('Error changing attachments', error);
        setChangingFiles(false);
        const isWanted = isSamePerson() && (await askForAnotherTry('entry')) && isSamePerson();
        return isWanted && changeRest();
      }
    };
    return changeRest();
  };

  /** Gives whether the event was changed. */
  const applyEditChanges = async (event: HorseEventRecord, body: HorseEventWriteBody) => {
    const isSamePerson = TokenStore.rememberSignIn();
    const change = await chooseChange(event, body, rights);
    if (!change || !isSamePerson()) return false;
    await dispatch(change).catch((error: unknown) => {
      if (isEventGone(error) && isSamePerson()) onHorseEventDeleted?.({ subsequentToo: false });
      throw error;
    });
    if (!isSamePerson()) return true;
    loaded.forget();
    const areFilesChanged = await changeFiles(event.id, body);
    if (!isSamePerson()) return true;
    onHorseEventSaved?.();
    if (areFilesChanged) closeScreen();
    else if (isMounted()) loaded.load();
    return true;
  };

  const handleDelete = async (event: HorseEventRecord) => {
    const isSamePerson = TokenStore.rememberSignIn();
    const deletion = await chooseDeletion(event);
    if (!deletion || !isSamePerson()) return;
    const isDeleted = await saveOrTell(
      () => dispatch(deletion.action).catch(ignoreGone),
      (error) => logger.error('Error when deleting', describeFailure(error)),
      () => t('General.SERVER_ERROR'),
    );
    if (!isDeleted) return;
    onHorseEventDeleted?.({ subsequentToo: deletion.subsequentToo });
    closeScreen();
  };

  return { applyEditChanges, handleDelete, uploadProgress: isChangingFiles ? uploadProgress : null };
};
