import { useMemo } from 'react';
import { useObservablePart, useObservableValue } from '@/components/hooks/useObservableValue';
import { logUnhandled } from '@/core/log';
import { giveUpVideo } from './giveUpVideo';
import { analysisIdOf, type UploadQueueEntry, type UploadQueueItem } from './queueItem';
import { currentUpload } from './queueRunner';
import { UploadingQueueView } from './UploadingQueueView';

export type UploadQueueViewEntry = {
  /** The analysis's; the place in the queue while there is none yet. */
  id: string;
  type: UploadQueueItem['type'] | 'optimisticallyAnalyzed';
  /** The server was asked for a filmed ride's analysis, and has made none. */
  isRefused: boolean;
  cancel: (() => void) | null;
};

const viewEntryOf = (entry: UploadQueueEntry | null, place: number): UploadQueueViewEntry => {
  if (!entry) return { id: String(place), type: 'optimisticallyAnalyzed', isRefused: false, cancel: null };
  const { type, attempts } = entry.metadata;
  return {
    id: analysisIdOf(entry.metadata) ?? String(place),
    type,
    isRefused: type === 'liveCreate' && attempts > 0,
    cancel: () => void giveUpVideo(entry).catch(logUnhandled('BackgroundUploader')),
  };
};

export const useAnalysesUploadQueue = () => {
  const queue = useObservableValue(UploadingQueueView.queue);
  return useMemo(() => queue.map(viewEntryOf), [queue]);
};

/** Null while another video is on its way. Apart from the queue, so that a step of progress draws one row only. */
export const useUploadProgress = (analysisId: string) =>
  useObservablePart(currentUpload, (current) =>
    current && analysisIdOf(current.metadata) === analysisId ? current.progress : null,
  );
