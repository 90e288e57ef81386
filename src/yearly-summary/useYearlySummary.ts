import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useCloseScreen, useIsMounted } from '@/components/hooks';
import { getYearlySummaryData, type YearlySummaryData } from '@/core/api';
import { logError, logTrace, logUnhandled } from '@/core/log';
import { attribution } from '@/platform/attribution';
import { type ImageAddress, preloadImages } from '@/platform/cached-image';
import { defaultTransitionPhotos, YearlySummaryImages } from './YearlySummaryImages';

export type Summary = Omit<YearlySummaryData, 'photos'> & { photos: ImageAddress[] };

const TAG = 'YearlySummary';

const trackYearlySummaryEvent = (year: number, action: string) => {
  logTrace('YearlySummaryTracking', `${action}_${year}`);
  attribution.logEvent(`yearly_summary_${action}_${year}`);
};

const loadSummary = async (year: number): Promise<Summary> => {
  const body = await getYearlySummaryData(year);
  const photos = defaultTransitionPhotos.map(({ uri }, position) => ({ uri: body.photos[position]?.fileUrl || uri }));
  for (const batch of [photos, Object.values(YearlySummaryImages)]) preloadImages(batch).catch(logUnhandled(TAG));
  return { ...body, photos };
};

/** Null while it loads. When it can't be loaded the person is told, and the screen closes. */
export const useYearlySummary = (year: number) => {
  const [summary, setSummary] = useState<Summary | null>(null);
  const isMounted = useIsMounted();
  const close = useCloseScreen();

  const giveUp = useEffectEvent(async (error: unknown) => {
    logError(TAG, 'Error loading yearly summary', error);
    if (isMounted()) await promiseDialog(ErrorDialog);
    if (isMounted()) close();
  });

  useEffect(() => {
    loadSummary(year)
      .then(setSummary, (error) => giveUp(error))
      .catch(logUnhandled(TAG));
    trackYearlySummaryEvent(year, 'open');
  }, [year]);

  return summary;
};
