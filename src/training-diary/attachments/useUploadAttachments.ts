import { useCallback, useState } from 'react';
import {
  ApiFailure,
  deleteHorseEventAttachment,
  type FileDescription,
  postCreateHorseEventAttachment,
  postNotifyHorseEventAttachmentUploadComplete,
} from '@/core/api';
import { createLogger, errorMessage, logUnhandled } from '@/core/log';
import { type TransferProgress, uploadToStorageLink } from '@/core/transfer';
import { files } from '@/platform/files';
import { rememberWhileUploading } from '../interruptedUploads';

type LocalFile = FileDescription & { uri: string };

const TAG = 'Attachment upload';
const logger = createLogger(TAG);

const createAttachment = async (eventId: string, attachment: LocalFile) => {
  logger.trace('Creating attachment', attachment);
  try {
    const { data } = await postCreateHorseEventAttachment({ ...attachment, eventId });
    logger.trace('File uploading begin');
    return data;
  } catch (error) {
    const response = error instanceof ApiFailure ? error.response : undefined;
    logger.error("Couldn't create attachment", { status: response?.status, data: response?.data });
    throw error;
  }
};

const takeAttachmentBack = async (eventId: string, attachmentId: string) => {
  logger.error('Error while uploading attachment to S3');
  try {
    await deleteHorseEventAttachment(eventId, attachmentId);
  } catch (error) {
    const stack = error instanceof Error ? error.stack : undefined;
    logger.error('Error deleting attachment after error', { stack, message: errorMessage(error) });
  }
};

const uploadAttachment = (eventId: string, attachment: LocalFile, onProgress: (progress: TransferProgress) => void) =>
  uploadToStorageLink({
    fileUrl: attachment.uri,
    contentType: attachment.contentType,
    onProgress,
    begin: () => createAttachment(eventId, attachment),
    onAnswer: (uploadResponseCode) => logger.trace('File uploading end', { uploadResponseCode }),
    notify: ({ attachmentId }) => {
      logger.trace('Notifying about completed uploading');
      return postNotifyHorseEventAttachmentUploadComplete(eventId, attachmentId);
    },
    remove: ({ attachmentId }) => takeAttachmentBack(eventId, attachmentId),
  });

/**
 * Attaches files to an event one after another and stops at the first that fails. After a success `uploadProgress`
 * keeps its last report, so that the form doesn't flash before its screen leaves.
 */
export const useUploadAttachments = () => {
  const [uploadProgress, setUploadProgress] = useState<TransferProgress | null>(null);

  const uploadAttachments = useCallback(async (eventId: string, attachments: readonly LocalFile[]) => {
    let hasFailed = false;
    // The phone may hand over a report of a transfer after its failure.
    const report = (progress: TransferProgress) => !hasFailed && setUploadProgress(progress);
    logger.trace('Begin', attachments);
    try {
      await rememberWhileUploading({ eventId }, async () => {
        for (const attachment of attachments) await uploadAttachment(eventId, attachment, report);
      });
    } catch (error) {
      hasFailed = true;
      setUploadProgress(null);
      throw error;
    }
    // Only now: after a failure all of them may be sent again.
    for (const { uri } of attachments) files.forget(uri).catch(logUnhandled(TAG));
  }, []);

  return { uploadAttachments, uploadProgress };
};
