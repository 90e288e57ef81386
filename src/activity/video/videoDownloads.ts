import { createObservableValue } from '@/core/events';
import { type TextKey, t } from '@/core/i18n';
import { logError, logUnhandled } from '@/core/log';
import { isWebAddress } from '@/core/openLink';
import { showVideoDownloadToast } from '@/state/feed';
import type { AppDispatch } from '@/state/types';
import { saveVideoToLibrary } from '@/video/saveVideoToLibrary';

export const LOG_TAG = 'Feedback video';

export const INVALID_VIDEO_URL = 'Feedback.NOT_VALID_URL';
const NOT_ENOUGH_STORAGE_SPACE = 'Recording.NOT_ENOUGH_SPACE_BODY';
const DOWNLOADING_ERROR = 'AudioFeedback.INVALID_VIDEO_FILE';
const NO_PERMISSIONS = 'General.SOMETHING_WENT_WRONG';

/** More than five gigabytes. */
const LEAST_FREE_BYTES = 5_000_000_001;

const videoSuccessfullyDownloaded = () =>
  showVideoDownloadToast({ titleText: `${t('General.DONE')}!`, bodyText: t('Feedback.VIDEO_DOWNLOADED') });

export const videoDownloadingFailed = (key: TextKey) =>
  showVideoDownloadToast({ titleText: t('General.OOPS'), bodyText: t(key) });

export type DownloadState = { phase: 'idle' | 'running' | 'failed' | 'finished'; progress: number };

const IDLE: DownloadState = { phase: 'idle', progress: 0 };

/** A storage link is signed anew with each load of the activities. */
const withoutSignature = (videoUrl: string) => videoUrl.split(/[?#]/, 1)[0];

const createDownload = (dispatch: AppDispatch) => {
  const state = createObservableValue(IDLE);
  let running: AbortController | undefined;

  const fail = (key: TextKey) => {
    state.set({ ...state.get(), phase: 'failed' });
    dispatch(videoDownloadingFailed(key));
  };

  const downloadVideoAsync = async (videoUrl: string, signal: AbortSignal) => {
    if (!isWebAddress(videoUrl)) return fail(INVALID_VIDEO_URL);
    state.set({ phase: 'running', progress: 0 });
    try {
      const outcome = await saveVideoToLibrary({
        url: videoUrl,
        leastFreeBytes: LEAST_FREE_BYTES,
        signal,
        onProgress: (progress) => state.set({ phase: 'running', progress }),
      });
      if (signal.aborted) return;
      if (outcome !== 'saved') return fail(outcome === 'noSpace' ? NOT_ENOUGH_STORAGE_SPACE : NO_PERMISSIONS);
      state.set({ phase: 'finished', progress: 1 });
      dispatch(videoSuccessfullyDownloaded());
    } catch {
      // The query of a storage link lets anybody in.
      logError(LOG_TAG, "Can't download video", { videoUrl: withoutSignature(videoUrl) });
      if (!signal.aborted) fail(DOWNLOADING_ERROR);
    }
  };

  const cancel = () => {
    running?.abort();
    state.set(IDLE);
  };

  const toggle = (videoUrl: string) => {
    const { phase } = state.get();
    if (phase === 'finished') return;
    if (phase !== 'idle') return cancel();
    running = new AbortController();
    downloadVideoAsync(videoUrl, running.signal).catch(logUnhandled(LOG_TAG));
  };

  return { state, toggle, cancel };
};

export const createVideoDownloads = (dispatch: AppDispatch) => {
  const downloads = new Map<string, ReturnType<typeof createDownload>>();
  return {
    of: (activityId: string, videoUrl: string) => {
      const key = `${activityId} ${withoutSignature(videoUrl)}`;
      const download = downloads.get(key) ?? createDownload(dispatch);
      downloads.set(key, download);
      return { state: download.state, toggle: () => download.toggle(videoUrl) };
    },
    cancelAll: () => {
      for (const { cancel } of downloads.values()) cancel();
    },
  };
};
