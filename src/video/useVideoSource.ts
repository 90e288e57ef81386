import { useEffect, useState } from 'react';
import { createLogger } from '@/core/log';
import { ensureVideoIsAvailable } from './ensureVideoIsAvailable';

export const VIDEO_PROCESSING = 'Feed.VIDEO_ERROR.VIDEO_PROCESSING';

type Failure = typeof VIDEO_PROCESSING | 'Feed.VIDEO_ERROR.PLAYBACK_ERROR' | 'General.SERVER_ERROR';

const logger = createLogger('Video');

/** The query may be what signs a storage link. */
const withoutQuery = (url: string) => url.split('?', 1)[0];

/** Makes sure that the video can be had before it gives its address, and again after each `tryAgain`. */
export const useVideoSource = (openedUrl: string | null | undefined, navigation: { goBack(): void }) => {
  const [{ url, leave }] = useState(() => ({ url: openedUrl, leave: () => navigation.goBack() }));
  const [{ uri, error }, setOutcome] = useState<{ uri?: string; error?: Failure }>({});
  const isChecking = !uri && !error;

  useEffect(() => {
    if (!isChecking) return undefined;
    if (!url) {
      logger.error('Navigated to Video screen without url specified', { originalUrl: url });
      leave();
      setOutcome({ error: 'General.SERVER_ERROR' });
      return undefined;
    }
    let isOpen = true;
    ensureVideoIsAvailable(url).then(
      () => isOpen && setOutcome({ uri: url }),
      (e: unknown) => {
        if (!isOpen) return;
        logger.error('Verifying video failed', { e, videoUri: withoutQuery(url) });
        setOutcome({ error: VIDEO_PROCESSING });
      },
    );
    return () => {
      isOpen = false;
    };
  }, [isChecking, url, leave]);

  const handlePlaybackError = (e?: { message: string }) => {
    logger.error('Playback error', { e, videoUri: uri && withoutQuery(uri) });
    setOutcome({ error: 'Feed.VIDEO_ERROR.PLAYBACK_ERROR' });
  };

  return { uri, error, tryAgain: () => setOutcome({}), handlePlaybackError };
};
