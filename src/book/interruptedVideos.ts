import { createInterruptedUploads } from '@/components/files/interruptedUploads';
import { t } from '@/core/i18n';
import { AppStorage } from '@/core/storage';

/** Of the videos on which a trainer is asked for feedback. The message that goes with one is sent after it. */
export const { rememberWhileUploading, tellOfMissingFiles } = createInterruptedUploads<{ trainerName: string }>(
  AppStorage.feedbackVideos,
  ({ trainerName }) => ({
    title: t('Feedback.VIDEO_NOT_SENT_TITLE'),
    message: t('Feedback.VIDEO_NOT_SENT_MESSAGE', { trainerName }),
  }),
);
