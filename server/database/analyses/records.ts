import type { StoredPhoto } from '../pictures';

export const paces = ['walk', 'trot', 'canter', 'mixed'] as const;
export type Pace = (typeof paces)[number];
export type TrackingMode = 'rider' | 'horse';

/** A rider's angles by their names, or a horse's by rein. */
export type Metrics = Record<string, unknown>;

export interface AnalysisVideo {
  path: string;
  durationMillis: number;
  poster: StoredPhoto;
}

export interface Analysis {
  id: string;
  ownerId: string;
  /** The student to whom a trainer has sent it. */
  sharedWithId: string | null;
  horseId: string | null;
  /** The diary event that gathers it. */
  eventId: string | null;
  /** One that waits for its video is in no list. */
  status: 'waiting' | 'analyzing' | 'paid';
  name: string;
  date: string;
  createdAt: string;
  trackingMode: TrackingMode;
  pace: Pace;
  videoSource: 'live' | 'upload';
  metrics: Metrics;
  video: AnalysisVideo | null;
  /** The file of the newest upload link. */
  awaitedFile: string | null;
}

/** Whoever has its key may watch the video. */
interface AnalysisLink {
  key: string;
  analysisId: string;
  title: string;
  description: string;
}

export interface AnalysisRecords {
  rideAnalyses: Analysis[];
  analysisLinks: AnalysisLink[];
  /** By account: from when on the person is invited to their next analysis. */
  analysisInvitations: Record<string, string>;
}
