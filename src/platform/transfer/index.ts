import { randomUUID } from 'expo-crypto';
import { File, Paths, UploadType } from 'expo-file-system';
import type { Transfer, TransferTask } from './contract';

export type * from './contract';

const createTask = <Answer>(run: (signal: AbortSignal) => Promise<Answer>): TransferTask<Answer> => {
  const controller = new AbortController();
  const answer = run(controller.signal).catch((error: unknown) => {
    throw controller.signal.aborted ? new Error('canceled') : error;
  });
  return Object.assign(answer, { cancel: () => controller.abort() });
};

const asFileUrl = (fileUrl: string) => (fileUrl.startsWith('/') ? `file://${fileUrl}` : fileUrl);

export const transfer: Transfer = {
  upload: ({ httpMethod, uploadUrl, headers, fileUrl, isPatient, onProgress }) =>
    createTask(async (signal) => {
      const { status, body } = await new File(asFileUrl(fileUrl)).upload(uploadUrl, {
        httpMethod,
        headers,
        uploadType: UploadType.BINARY_CONTENT,
        sessionType: isPatient ? 'background' : 'foreground',
        signal,
        onProgress: ({ bytesSent, totalBytes }) => onProgress({ sent: bytesSent, total: totalBytes }),
      });
      return { status, text: body };
    }),

  download: ({ url, extension, onProgress }) =>
    createTask(async (signal) => {
      const target = new File(Paths.cache, extension ? `${randomUUID()}.${extension}` : randomUUID());
      const file = await File.downloadFileAsync(url, target, {
        signal,
        onProgress: ({ bytesWritten, totalBytes }) => onProgress({ received: bytesWritten, total: totalBytes }),
      }).catch((error: unknown) => {
        // Android leaves behind what had come so far.
        if (target.exists) target.delete();
        throw error;
      });
      return { path: () => file.uri };
    }),
};
