import { call, delay, put } from 'redux-saga/effects';
import { logError } from '@/core/log';
import type { AppAction } from './actions';
import { apiRequest } from './apiRequest';
import type { Deferred } from './deferred';

/** Steps of a background workflow, typed by what they give back. */
export function* waitFor<Result>(run: () => Promise<Result> | Result): Generator<unknown, Result, Result> {
  return yield call(run);
}

export function* putAction<Answer = unknown>(action: AppAction): Generator<unknown, Answer, Answer> {
  return yield put(action);
}

export function* pause(milliseconds: number): Generator<unknown, void, void> {
  yield delay(milliseconds);
}

/** Waits for the answer; fails with the server's refusal. Without `types` the answer matters to the workflow alone. */
export function* askServer<Result>(
  request: () => Promise<Result>,
  types: readonly string[] = [],
): Generator<unknown, Result, never> {
  const answer = yield* putAction<Promise<Result>>(apiRequest(types, request));
  return yield* waitFor(() => answer);
}

/** One run of a workflow. If it breaks, as at an answer that a reducer cannot read, the workflow and its other runs go on. */
export const isolated = <Action extends AppAction>(run: (action: Action) => unknown) =>
  function* runAlone(action: Action & { deferred?: Deferred }): Generator<unknown, void, never> {
    try {
      yield call(run, action);
    } catch (error) {
      logError('Workflow', `Broke at ${action.type}`, { error });
      action.deferred?.reject(error);
    }
  };
