import { ErrorDialog, OkCancelMessageDialog, promiseDialog } from '@/components/dialogs';
import type { RecordedSession } from '@/core/api';
import { createObservableValue, oneAtATime } from '@/core/events';
import { t } from '@/core/i18n';
import { logError, logUnhandled, logWarn } from '@/core/log';
import { device } from '@/platform/device';
import { saveVideoToLibrary } from '@/video/saveVideoToLibrary';
import { LOG_TAG } from './useRecordings';

const LEAST_FREE_BYTES = 1_000_000_000;

type NoticeProps = { titleText: string; messageText: string; onResolve(isOk: boolean): void };

const Notice = ({ onResolve, ...texts }: NoticeProps) => (
  <OkCancelMessageDialog {...texts} onOk={() => onResolve(true)} onCancel={() => onResolve(false)} />
);

const askToDownload = () =>
  promiseDialog(Notice, {
    titleText: t('Recording.SAVE_CAMERA_ROLL_HEADER'),
    messageText: t('Recording.SAVE_CAMERA_ROLL'),
  });

const tellNoSpace = () =>
  promiseDialog(Notice, {
    titleText: t('Recording.NOT_ENOUGH_SPACE_TITLE'),
    messageText: t('Recording.NOT_ENOUGH_SPACE_BODY'),
  });

export type RecordingDownload = ReturnType<typeof createRecordingDownload>;

/** Takes one recording at a time into the photo library. It goes on when its screen is left. */
export const createRecordingDownload = () => {
  /** From 0 to 1; null while nothing is downloaded. */
  const progress = createObservableValue<number | null>(null);
  const confirmDownload = oneAtATime(askToDownload);
  let running: AbortController | undefined;

  const save = async ({ id, url }: RecordedSession, signal: AbortSignal) => {
    progress.set(0);
    try {
      return await saveVideoToLibrary({ url, leastFreeBytes: LEAST_FREE_BYTES, onProgress: progress.set, signal });
    } catch {
      // The failure may name the link, whose query lets anybody in.
      logError(LOG_TAG, "Can't download recording", { id });
      return 'failed';
    } finally {
      if (!signal.aborted) progress.set(null);
    }
  };

  const askAndSave = async (recording: RecordedSession) => {
    if (progress.get() !== null || !(await confirmDownload())) return;
    running = new AbortController();
    const { signal } = running;
    const outcome = await save(recording, signal);
    if (signal.aborted || outcome === 'saved') return;
    if (outcome === 'noPermission') logWarn(LOG_TAG, "Save permission isn't given", { osVersion: device.osVersion });
    await (outcome === 'noSpace' ? tellNoSpace() : promiseDialog(ErrorDialog));
  };

  return {
    progress,
    start: (recording: RecordedSession) => {
      askAndSave(recording).catch(logUnhandled(LOG_TAG));
    },
    cancel: () => {
      running?.abort();
      progress.set(null);
    },
  };
};
