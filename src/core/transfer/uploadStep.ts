import { buffers, channel, type Task } from 'redux-saga';
import { call, cancelled, fork, join, put, take } from 'redux-saga/effects';
import type { AppAction } from '@/core/store/actions';
import type { UploadAnswer } from '@/platform/transfer';
import type { TransferProgress } from './progress';
import { type FileUpload, uploadFileWithProgress } from './transfer';

type UploadStep = Omit<FileUpload, 'onProgress'> & {
  progressActionCreator: (progress: TransferProgress) => AppAction;
};

/** A step of a background workflow: every progress event becomes an action, all of them before the step's result. */
export function* uploadFileWithProgressActionCreator({
  progressActionCreator,
  ...upload
}: UploadStep): Generator<unknown, UploadAnswer, never> {
  const events = channel<TransferProgress>(buffers.expanding());

  function* publish(): Generator<unknown, void, TransferProgress> {
    // Ends by itself when the channel is closed and empty.
    while (true) yield put(progressActionCreator(yield take(events)));
  }

  const publishing: Task = yield fork(publish);
  const uploading = uploadFileWithProgress({ ...upload, onProgress: events.put });
  try {
    const answer: UploadAnswer = yield call(() => uploading);
    events.close();
    yield join(publishing);
    return answer;
  } finally {
    events.close();
    if (yield cancelled()) uploading.cancel();
  }
}
