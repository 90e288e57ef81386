import { useRef } from 'react';
import type { HorseEventWriteBody } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { logUnhandled } from '@/core/log';
import { useAppDispatch } from '@/state/hooks';
import { createLoggedEvent, createPlannedEvent } from '@/state/training-diary';
import { useUploadAttachments } from '../attachments/useUploadAttachments';
import { isLoggedBody } from '../event-form/writeBody';
import { undoOfCreation } from './undoOfCreation';

/** Makes an event with its files, or none: a save that is tried again must not double it. */
export const useEventCreation = () => {
  const dispatch = useAppDispatch();
  const { uploadAttachments, uploadProgress } = useUploadAttachments();
  const undoFailedSave = useRef<() => Promise<void>>(undefined);

  /** Resolves with whether the person who asked for it is still signed in. */
  const createEvent = async (body: HorseEventWriteBody) => {
    const isSamePerson = TokenStore.rememberSignIn();
    // The connection that failed the upload has often failed the deletion too.
    await undoFailedSave.current?.();
    if (!isSamePerson()) return false;

    const created = await dispatch(isLoggedBody(body) ? createLoggedEvent(body) : createPlannedEvent(body));
    if (!isSamePerson()) return false;

    try {
      if (body.newAttachments.length > 0) await uploadAttachments(created.id, body.newAttachments);
    } catch (error) {
      undoFailedSave.current = undoOfCreation(body, created);
      if (isSamePerson()) await undoFailedSave.current().catch(logUnhandled('CreateHorseEvent'));
      throw error;
    }
    return isSamePerson();
  };

  return { createEvent, uploadProgress };
};
