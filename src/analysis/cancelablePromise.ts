import { createEventEmitter } from '@/core/events';

export const CANCEL_ERROR_MESSAGE = 'E_CANCELED';

export type CancellationToken = {
  isCanceled: boolean;
  throwIfCanceled(): void;
  /** For work that can be broken off between its checkpoints. Gives the operation that removes the listener. */
  onCancel(listener: () => void): () => void;
};

/** Settles as the work does: cancelling only tells the work, which notices it at its own checkpoints. */
export const cancelablePromise = <Result>(work: (token: CancellationToken) => Promise<Result>) => {
  const canceled = createEventEmitter();
  const token: CancellationToken = {
    isCanceled: false,
    throwIfCanceled: () => {
      if (token.isCanceled) throw new Error(CANCEL_ERROR_MESSAGE);
    },
    onCancel: canceled.addListener,
  };
  const cancel = () => {
    token.isCanceled = true;
    canceled.emitEvent();
  };
  return Object.assign(work(token), { cancel });
};
