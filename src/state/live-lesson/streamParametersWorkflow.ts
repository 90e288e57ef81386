import { getStreamingParameters } from '@/core/api';
import { askServer, putAction } from '@/core/store';
import { latestUntilSignOut } from '../latestUntilSignOut';
import {
  GET_STREAM_PARAMETERS,
  type getStreamParameters,
  getStreamParametersError,
  getStreamParametersSuccess,
} from './streamParameters';

function* loadStreamParameters({ sessionId }: ReturnType<typeof getStreamParameters>): Generator<unknown, void, never> {
  try {
    yield* putAction(getStreamParametersSuccess(yield* askServer(() => getStreamingParameters(sessionId))));
  } catch (error) {
    yield* putAction(getStreamParametersError(error));
  }
}

export const liveLessonStream = latestUntilSignOut(GET_STREAM_PARAMETERS, loadStreamParameters);
