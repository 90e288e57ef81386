import type { Database } from '../database';

/** The recording of a live lesson. */
export interface Archive {
  id: string;
  sessionId: string;
  riderId: string;
  name: string;
  createdAt: string;
  /** Seconds; null while it runs. */
  duration: number | null;
  /** No picture passes this server: one of its sample clips stands for the lesson. */
  clip: 'walk' | 'trot' | 'canter';
}

export const runningArchiveOf = (database: Database, sessionId: string) =>
  database.records.archives.find((archive) => archive.sessionId === sessionId && archive.duration === null);
