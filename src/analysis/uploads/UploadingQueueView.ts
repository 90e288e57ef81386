import { createObservableValue } from '@/core/events';
import type { UploadQueueEntry } from './queueItem';
import { UploadingQueue } from './UploadingQueue';

/** A null stands for a video whose analysis is still being created. */
const queue = createObservableValue<(UploadQueueEntry | null)[]>([]);
let stopListening: (() => void) | undefined;

/** The queue as screens see it. */
export const UploadingQueueView = {
  queue,

  initialize() {
    stopListening ??= UploadingQueue.queueUpdatedEvent.addListener(queue.set);
    if (UploadingQueue.cachedQueue) queue.set(UploadingQueue.cachedQueue);
  },

  cleanup() {
    stopListening?.();
    stopListening = undefined;
    queue.set([]);
  },

  enqueueOptimisticUploading: () => queue.set([...queue.get(), null]),
  onOptimisticUploadingFailed: () => queue.set(queue.get().filter((entry) => entry !== null)),
};
