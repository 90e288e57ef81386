import type { StreamParameters } from '@/core/api';
import { defineAction } from '@/core/store';

export const GET_STREAM_PARAMETERS = 'GET_STREAM_PARAMETERS';
const GET_STREAM_PARAMETERS_SUCCESS = 'GET_STREAM_PARAMETERS_SUCCESS';
const GET_STREAM_PARAMETERS_FAILED = 'GET_STREAM_PARAMETERS_FAILED';

export const streamParameters = {
  asked: defineAction<{ sessionId: string }>(GET_STREAM_PARAMETERS),
  arrived: defineAction<{ result: StreamParameters }>(GET_STREAM_PARAMETERS_SUCCESS),
  refused: defineAction<{ error: unknown }>(GET_STREAM_PARAMETERS_FAILED),
};

export const getStreamParameters = (sessionId: string) => streamParameters.asked({ sessionId });
export const getStreamParametersSuccess = (result: StreamParameters) => streamParameters.arrived({ result });
export const getStreamParametersError = (error: unknown) => streamParameters.refused({ error });
