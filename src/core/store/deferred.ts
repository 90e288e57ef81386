import type { Middleware } from '@reduxjs/toolkit';
import { WriteKeys } from '@/core/api/idempotency';
import { API_REQUEST } from './apiRequest';

export type Deferred<Result = unknown> = {
  promise: Promise<Result>;
  resolve(result: Result): void;
  reject(error: unknown): void;
};

const createDeferred = (): Deferred => {
  let settle: Omit<Deferred, 'promise'> = { resolve: () => undefined, reject: () => undefined };
  const promise = new Promise<unknown>((resolve, reject) => {
    settle = { resolve, reject };
  });
  // Whoever dispatches may leave the outcome to the slice that records it; the workflows log every failure.
  promise.catch(() => undefined);
  return { promise, ...settle };
};

const isDeferred = (action: unknown): action is object =>
  typeof action === 'object' &&
  action !== null &&
  (('type' in action && action.type === API_REQUEST) || ('isDeferred' in action && action.isDeferred === true));

/**
 * Gives server requests and sign-ins a promise, which dispatch returns and the workflow that handles them settles, and
 * the keys of whoever sends them.
 */
export const deferredDispatch: Middleware = () => (next) => (action) => {
  if (!isDeferred(action)) return next(action);
  const deferred = createDeferred();
  next({ ...action, deferred, keys: WriteKeys.current() });
  return deferred.promise;
};
