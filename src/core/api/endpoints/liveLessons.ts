import { get, getJson, post, postJson } from '../client';
import { path } from '../query';
import type {
  FailedConnectionMetrics,
  LiveVideoSession,
  LiveVideoToken,
  RecordedSession,
  RecordingRequest,
  StreamParameters,
  StreamQualityMetrics,
} from '../records';

export const createOpenTokSession = () => postJson<LiveVideoSession>('/training-sessions');

export const getOpenTokToken = (sessionId: string) =>
  getJson<LiveVideoToken>(path`/training-sessions/${sessionId}/token`);

export const getStreamingParameters = (sessionId: string) =>
  getJson<StreamParameters>(path`/training-sessions/stream/${sessionId}/getParameters`);

export const logStreamingQualityMetrics = (metrics: StreamQualityMetrics) =>
  post('/training-sessions/stream/logStreamQualityMetrics', metrics);

export const logFailedConnectionQualityTestMetrics = (metrics: FailedConnectionMetrics) =>
  post('/training-sessions/stream/logFailedConnectionMetrics', metrics);

export const postStartArchive = ({ sessionId, layout, name }: RecordingRequest) =>
  post<{ id: string }>(path`/training-sessions/${sessionId}/archive`, { layout, name });

export const postStopArchive = (archiveId: string) => post(path`/training-sessions/archive/${archiveId}/stop`);

export const getAllArchives = () => get<{ sessions: RecordedSession[] }>('/training-sessions/archive/all');

export const postDeleteArchive = (archiveId: string) =>
  post<{ id: string }>(path`/training-sessions/archive/${archiveId}/delete`);
