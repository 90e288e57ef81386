import { files } from '@/platform/files';

/** The loading screen has no way back, so a silent server must not hold the person there. */
const LONGEST_WAIT_MILLISECONDS = 30_000;

/** Rejects when the video can't be had, or not yet. */
export const ensureVideoIsAvailable = async (url: string): Promise<void> => {
  if (files.isLocal(url)) {
    if (!(await files.exists(url))) throw new Error("Video file doesn't exist.");
    return;
  }
  const request = new AbortController();
  const timer = setTimeout(() => request.abort(), LONGEST_WAIT_MILLISECONDS);
  try {
    const { ok, status } = await fetch(url, { method: 'HEAD', credentials: 'omit', signal: request.signal });
    if (!ok) throw new Error('Video server returned not 2XX result.', { cause: { status } });
  } finally {
    clearTimeout(timer);
  }
};
