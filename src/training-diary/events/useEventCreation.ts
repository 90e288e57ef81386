import { dequal } from 'dequal/lite';
import { useRef } from 'react';
import {
  failureStatus,
  failureText,
  type HorseEventRecord,
  type HorseEventWriteBody,
  removeHorseEvent,
  removeHorseEventsSequence,
} from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { logUnhandled } from '@/core/log';
import { useAppDispatch } from '@/state/hooks';
import { createLoggedEvent, createPlannedEvent } from '@/state/training-diary';
import { useUploadAttachments } from '../attachments/useUploadAttachments';
import { isLoggedBody } from '../event-form/writeBody';

/** A save whose event was made and whose files didn't arrive. */
type FailedSave = { body: HorseEventWriteBody; created: HorseEventRecord; isUndone: boolean };

const isGone = (error: unknown) => failureStatus(error) === 404 || failureText(error) === 'EVENT_DOES_NOT_EXIST';

const undo = async (failed: FailedSave) => {
  const isSeries = !isLoggedBody(failed.body) && failed.body.recurrence !== null;
  try {
    await (isSeries ? removeHorseEventsSequence : removeHorseEvent)(failed.created.id);
  } catch (error) {
    if (!isGone(error)) throw error;
  }
  failed.isUndone = true;
};

/** The server makes an event for each horse and names the first alone: the others have theirs from the failed save. */
const horsesStillWithout = (body: HorseEventWriteBody, failed: FailedSave | undefined) =>
  failed && body.horsesIds.length > 1 && dequal({ ...body, newAttachments: [] }, { ...failed.body, newAttachments: [] })
    ? [failed.created.horseId]
    : body.horsesIds;

/** Makes an event with its files, or none: a save that is tried again must not double it. */
export const useEventCreation = () => {
  const dispatch = useAppDispatch();
  const { uploadAttachments, uploadProgress } = useUploadAttachments();
  const lastFailed = useRef<FailedSave>(undefined);

  /** Resolves with whether the person who asked for it is still signed in. */
  const createEvent = async (body: HorseEventWriteBody) => {
    const isSamePerson = TokenStore.rememberSignIn();
    // The connection that failed the upload has often failed the deletion too.
    if (lastFailed.current?.isUndone === false) await undo(lastFailed.current);
    if (!isSamePerson()) return false;

    const sent = { ...body, horsesIds: horsesStillWithout(body, lastFailed.current) };
    const created = await dispatch(isLoggedBody(sent) ? createLoggedEvent(sent) : createPlannedEvent(sent));
    if (!isSamePerson()) return false;

    try {
      if (body.newAttachments.length > 0) await uploadAttachments(created.id, body.newAttachments);
    } catch (error) {
      lastFailed.current = { body, created, isUndone: false };
      if (isSamePerson()) await undo(lastFailed.current).catch(logUnhandled('CreateHorseEvent'));
      throw error;
    }
    return isSamePerson();
  };

  return { createEvent, uploadProgress };
};
