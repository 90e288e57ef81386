import type { HorseMetrics, Pace, RiderMetrics, TrackingMode } from '@/core/api';

export type Metrics = RiderMetrics | HorseMetrics;

type OfAnalysis = { analysisId: string; contentType: string };
type Clip = { videoDurationMillis: number };

/** A ride filmed here, of which the server doesn't know yet. */
type NewClip = Clip & {
  name: string;
  pace: Pace;
  trackingMode: TrackingMode;
  /** Null when nothing was measured on this device. */
  metrics: Metrics | null;
};

export type NewUpload = { fileUri: string } & (
  | { type: 'upload'; payload: OfAnalysis & { trackingMode: TrackingMode } }
  | { type: 'liveVideoSync'; payload: OfAnalysis & Clip & { trackingMode: TrackingMode } }
  | { type: 'liveCreate'; payload: NewClip }
  // Older versions of the app may have left it.
  | { type: 'live'; payload: OfAnalysis & Clip & { trackingMode?: TrackingMode; metrics: Metrics } }
);

export type UploadQueueItem = NewUpload & { queuedDate: string; createdDate: string; attempts: number };

export type ItemOfType<Type extends UploadQueueItem['type']> = Extract<UploadQueueItem, { type: Type }>;

export type UploadQueueEntry = { metadataFile: string; metadata: UploadQueueItem };

export const analysisIdOf = ({ payload }: UploadQueueItem) => ('analysisId' in payload ? payload.analysisId : null);

/** Of any type: a newer version may have written one that this one doesn't know. */
export const isQueueItem = (value: unknown): value is UploadQueueItem => {
  if (typeof value !== 'object' || value === null) return false;
  const payload: unknown = Reflect.get(value, 'payload');
  const hasTexts = ['type', 'fileUri', 'queuedDate'].every((key) => typeof Reflect.get(value, key) === 'string');
  return hasTexts && typeof payload === 'object' && payload !== null;
};
