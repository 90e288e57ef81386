import { SavePermissionService } from '@/components/photos/SavePermissionService';
import { downloadFileWithProgress } from '@/core/transfer';
import { mediaLibrary } from '@/platform/media-library';

type SaveOutcome = 'saved' | 'cancelled' | 'noSpace' | 'noPermission';

type VideoToSave = {
  url: string;
  leastFreeBytes: number;
  /** From 0 to 1. */
  onProgress(progress: number): void;
  signal: AbortSignal;
};

/** Fails when the video can't be had, or the library doesn't take it. */
export const saveVideoToLibrary = async ({
  url,
  leastFreeBytes,
  onProgress,
  signal,
}: VideoToSave): Promise<SaveOutcome> => {
  if ((await mediaLibrary.freeBytes()) < leastFreeBytes) return 'noSpace';
  const isAllowed = await SavePermissionService.ensureSavePermissionGiven();
  if (signal.aborted) return 'cancelled';
  if (!isAllowed) return 'noPermission';

  const download = downloadFileWithProgress({
    downloadUrl: url,
    // A photo library refuses a file whose name doesn't tell that it is a video.
    fallbackExtension: 'mp4',
    isPatient: true,
    onProgress: ({ progress }) => {
      if (!signal.aborted) onProgress(progress);
    },
  });
  signal.addEventListener('abort', () => download.cancel());
  const file = await download.catch((error: unknown) => {
    if (!signal.aborted) throw error;
  });
  if (!file || signal.aborted) return 'cancelled';
  return (await mediaLibrary.saveVideo(file.path())) ? 'saved' : 'noPermission';
};
