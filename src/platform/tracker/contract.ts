import type { StyleProp, ViewStyle } from 'react-native';
import type { RiderAngles } from './measuring/angles';

export type TrackingOptions = { trackingMode: 'rider' | 'horse'; isColoredPreview: boolean };

/** No `metrics` for a horse, nor for a rider who was never seen well enough. */
export type FinishedClip = { durationMillis: number; metrics: RiderAngles | null };

export type TrackerEvents = {
  trackingError: { message: string };
  /** About once a second, but not while the target is searched for. */
  liveFpsChange: { fps: number };
  detectionStatusChange: { isDetected: boolean };
};

export type TrackerEvent = {
  [Name in keyof TrackerEvents]: { name: Name; payload: TrackerEvents[Name] };
}[keyof TrackerEvents];

/** The driver plays an event, or the angles of the clip that is being recorded. */
export type PlayedTracking = TrackerEvent | { name: 'measured'; payload: RiderAngles };

export type TrackerModule = {
  /** `MarnfeldLive` has to be drawn by then, though something may cover it. */
  startLiveTracking(options: TrackingOptions): Promise<void>;
  /** Resolves also when `MarnfeldLive` is gone. */
  stopLiveTracking(): Promise<void>;
  startLiveTrackingRecording(clip: { outputVideoUri: string }): Promise<void>;
  /** After a tracking error it gives what was recorded until then. */
  stopLiveTrackingRecording(): Promise<FinishedClip>;
};

export type PreviewProps = { style?: StyleProp<ViewStyle> };

export type TrackerFile = 'page' | 'worker' | 'runtime' | `${'detector' | 'pose'}-${'graph' | 'weights'}`;
