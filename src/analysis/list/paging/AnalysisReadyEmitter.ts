import { createEventEmitter } from '@/core/events';
import { logError } from '@/core/log';
import { documentDb } from '@/platform/document-db';
import { getStore } from '@/state/getStore';
import { getUserId } from '@/state/profile';

const ready = createEventEmitter<string>();
let listenerCount = 0;
let stopWatching: (() => void) | undefined;

/** The first result only tells what had finished before anybody listened. */
const watchFinished = () => {
  let known: Set<string> | undefined;
  const where = [
    { field: 'userId', equals: getUserId(getStore().getState()) ?? null },
    { field: 'analysisStep.progress', equals: 1 },
  ];
  return documentDb.watch(
    ['analysesStatuses'],
    { where },
    (documents) => {
      const before = known;
      known = new Set(documents.map(({ id }) => id));
      if (!before) return;
      for (const id of known) if (!before.has(id)) ready.emitEvent(id);
    },
    (error) => logError('AnalysisReadyEmitter', 'Error getting snapshot', { error }),
  );
};

/** Tells of each analysis of the signed-in person that the server has just finished. All listeners share one query. */
export const AnalysisReadyEmitter = {
  addEventListener(listener: (analysisId: string) => void) {
    stopWatching ??= watchFinished();
    listenerCount += 1;
    const remove = ready.addListener(listener);
    let isRemoved = false;
    return () => {
      if (isRemoved) return;
      isRemoved = true;
      remove();
      listenerCount -= 1;
      if (listenerCount > 0) return;
      stopWatching?.();
      stopWatching = undefined;
    };
  },
};
