import { useMemo } from 'react';
import { useObservablePart, useObservableValue } from '@/components/hooks/useObservableValue';
import { logUnhandled } from '@/core/log';
import { BackgroundUploader } from './BackgroundUploader';
import { analysisIdOf, type UploadQueueEntry, type UploadQueueItem } from './queueItem';
import { currentUpload } from './queueRunner';
import { UploadingQueueView } from './UploadingQueueView';

export type UploadQueueViewEntry = {
  /** The analysis's; the place in the queue while there is none yet. */
  id: string;
  type: UploadQueueItem['type'] | 'optimisticallyAnalyzed';
  cancel: (() => void) | null;
};

const viewEntryOf = (entry: UploadQueueEntry | null, place: number): UploadQueueViewEntry => {
  const id = entry && analysisIdOf(entry.metadata);
  const type = entry?.metadata.type ?? 'optimisticallyAnalyzed';
  if (!entry || !id) return { id: String(place), type, cancel: null };
  const cancel = () => {
    BackgroundUploader.cancel(entry.metadataFile).catch(logUnhandled('BackgroundUploader'));
  };
  return { id, type, cancel };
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
