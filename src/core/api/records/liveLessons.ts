export type LiveVideoSession = { id: string };

export type LiveVideoToken = { token: string };

export type StreamParameters = {
  token: string;
  /** The recording that already runs for this lesson. */
  archiveId?: string | null;
};

export type RecordingRequest = { sessionId: string; layout?: string; name: string };

export type RecordedSession = {
  id: string;
  name: string;
  thumbnail: string | null;
  createdAt: string;
  /** Seconds. */
  duration: number;
  url: string;
};

export type StreamQualityMetrics = {
  sessionId: string;
  platform: string;
  /** JSON text of the latest audio and video network statistics. */
  data: string;
};

export type FailedConnectionMetrics = {
  platform: string;
  sessionId: string;
  videoBitRate?: string;
  videoLossPercent?: string;
  audioBitRate?: string;
  audioLossPercent?: string;
  error: string | null;
};

/** The server reads the capitalised keys; it wants the others all the same. */
export type SessionRating = {
  id: 0;
  activityId: string;
  sessionId: '';
  userId: '';
  videoRating: null;
  videoComment: null;
  audioRating: null;
  audioComment: null;
  SessionId: string;
  UserId: string;
  VideoRating?: number;
  VideoComment?: string;
  AudioRating?: number;
  AudioComment?: string;
};
