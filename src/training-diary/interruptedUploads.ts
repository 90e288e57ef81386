import { createInterruptedUploads } from '@/components/files/interruptedUploads';
import { getHorseEvent, isEventGone, isOutOfReach } from '@/core/api';
import { formatDayTitle } from '@/core/format';
import { t } from '@/core/i18n';
import { AppStorage } from '@/core/storage';

/** Of the files that are being attached to an activity. */
export const { rememberWhileUploading, tellOfMissingFiles } = createInterruptedUploads<{ eventId: string }>(
  AppStorage.fileUploads,
  async ({ eventId }) => {
    const event = await getHorseEvent(eventId).catch((error): undefined => {
      if (!isOutOfReach(error) && !isEventGone(error)) throw error;
    });
    return (
      event && {
        title: t('TrainingDiary.ATTACHMENTS_MISSING_TITLE'),
        message: t('TrainingDiary.ATTACHMENTS_MISSING_MESSAGE', { date: formatDayTitle(event.data.start) }),
      }
    );
  },
);
