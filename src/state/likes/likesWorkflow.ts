import { takeEvery } from 'redux-saga/effects';
import { isolated, pause, putAction } from '@/core/store';
import { likesWanted, loadLikes } from './userLikes';

const BATCH_TIME = 500;

/** One request for all the cards of a screen, which ask one by one. */
export function* batchedLikes() {
  let batch: string[] = [];

  function* executeLikesLoadingBatch({ userIds }: ReturnType<typeof likesWanted>): Generator<unknown, void, never> {
    const isRunning = batch.length > 0;
    batch.push(...userIds);
    if (isRunning || batch.length === 0) return;
    yield* pause(BATCH_TIME);
    const wanted = batch;
    batch = [];
    yield* putAction(loadLikes(wanted));
  }

  yield takeEvery(likesWanted.type, isolated(executeLikesLoadingBatch));
}
