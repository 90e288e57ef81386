import { InfoDialog, promiseDialog } from '@/components/dialogs';
import { getHorseEvent, isEventGone, isOutOfReach } from '@/core/api';
import { TokenStore } from '@/core/api/tokens';
import { formatDayTitle } from '@/core/format';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { AppStorage } from '@/core/storage';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';

const { fileUploads } = AppStorage;

const signedInId = () => getUserId(getStore().getState());

const forget = (eventId: string) => fileUploads.change((kept) => kept.filter((upload) => upload.eventId !== eventId));

/** Keeps on the phone that files are under way to an activity, until they are there or their form tells of a failure. */
export const rememberWhileUploading = async (eventId: string, upload: () => Promise<void>) => {
  const isSamePerson = TokenStore.rememberSignIn();
  const userId = signedInId();
  fileUploads.change((kept) => [...kept, { userId, eventId }]).catch(logUnhandled('FileUploads'));
  let isDone = false;
  try {
    await upload();
    isDone = true;
  } finally {
    if (isDone || isSamePerson()) forget(eventId).catch(logUnhandled('FileUploads'));
  }
};

/** For whoever has signed out or closed the app while files were under way. */
export const tellOfMissingFiles = async () => {
  const isSamePerson = TokenStore.rememberSignIn();
  const own = (await fileUploads.read()).filter(({ userId }) => userId === signedInId());
  for (const { eventId } of own) {
    const event = await getHorseEvent(eventId).catch((error) => {
      if (!isOutOfReach(error) && !isEventGone(error)) throw error;
    });
    if (!isSamePerson()) return;
    await forget(eventId);
    if (!event) continue;
    await promiseDialog(InfoDialog, {
      title: t('TrainingDiary.ATTACHMENTS_MISSING_TITLE'),
      message: t('TrainingDiary.ATTACHMENTS_MISSING_MESSAGE', { date: formatDayTitle(event.data.start) }),
    });
  }
};
