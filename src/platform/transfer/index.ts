import { randomUUID } from 'expo-crypto';
import { type DownloadOptions, File, Paths, UploadType } from 'expo-file-system';
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { Platform } from 'react-native';
import type { Transfer, TransferTask } from './contract';

export type * from './contract';

const createTask = <Answer>(run: (signal: AbortSignal) => Promise<Answer>): TransferTask<Answer> => {
  const controller = new AbortController();
  const answer = run(controller.signal).catch((error: unknown) => {
    throw controller.signal.aborted ? new Error('canceled') : error;
  });
  return Object.assign(answer, { cancel: () => controller.abort() });
};

/** An iPhone's own service does it, also behind a locked screen. Without a network that would wait for days. */
const leaveDownloadToSystem = async (url: string, target: File, options: DownloadOptions) => {
  await fetch(url, { method: 'HEAD', credentials: 'omit', signal: options.signal });
  await File.createDownloadTask(url, target, { ...options, sessionType: 'background' }).downloadAsync();
};

/** Some minutes after the screen went dark, Android cuts an app off from the network. */
const downloadWithScreenOn = async (url: string, target: File, options: DownloadOptions) => {
  // Fails where the app has no window, and so no screen to keep on.
  await activateKeepAwakeAsync(target.uri).catch(() => undefined);
  try {
    await File.downloadFileAsync(url, target, options);
  } finally {
    deactivateKeepAwake(target.uri).catch(() => undefined);
  }
};

const downloadPatiently = Platform.OS === 'ios' ? leaveDownloadToSystem : downloadWithScreenOn;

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

  download: ({ url, extension, isPatient, onProgress }) =>
    createTask(async (signal) => {
      const target = new File(Paths.cache, extension ? `${randomUUID()}.${extension}` : randomUUID());
      const download = isPatient ? downloadPatiently : File.downloadFileAsync;
      try {
        await download(url, target, {
          signal,
          onProgress: ({ bytesWritten, totalBytes }) => onProgress({ received: bytesWritten, total: totalBytes }),
        });
      } catch (error) {
        // Android leaves behind what had come so far.
        if (target.exists) target.delete();
        throw error;
      }
      return { path: () => target.uri };
    }),
};
