import { call, delay, put } from 'redux-saga/effects';
import type { AppAction } from './actions';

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
