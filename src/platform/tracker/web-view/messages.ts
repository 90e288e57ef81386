import type { FinishedClip, TrackerEvent, TrackerFile, TrackingOptions } from '../contract';

export type PageCall = { name: 'start'; options: TrackingOptions } | { name: 'stop' | 'startClip' | 'stopClip' };

/** The app hands these to `window.hearApp`. */
export type AppMessage =
  | { kind: 'call'; id: number; call: PageCall }
  | { kind: 'filePart'; file: TrackerFile; base64: string; isLast: boolean };

export type PageMessage =
  | { kind: 'answer'; id: number; clip?: FinishedClip; error?: string }
  | { kind: 'event'; event: TrackerEvent }
  | { kind: 'wantsFile'; file: TrackerFile }
  | { kind: 'chunk'; base64: string; durationMillis: number };
