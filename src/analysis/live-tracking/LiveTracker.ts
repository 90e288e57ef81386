import type { Pace, RiderMetrics, TrackingMode } from '@/core/api';
import { createSerialExecutor } from '@/core/events';
import { MarnfeldModule, type TrackingOptions } from '@/platform/tracker';
import { BackgroundUploader } from '../uploads/BackgroundUploader';
import { discardVideoRecording } from './discardVideoRecording';

export type Subject = { trackingMode: TrackingMode; pace: Pace };

export type LiveRecordingResult = Subject & {
  videoUri: string;
  videoDurationMillis: number;
  /** Null when nothing was measured on this device. */
  metrics: RiderMetrics | null;
  contentType: string;
};

/** All visits of the screen ask the tracker through it: a stop that overtook a start would leave the camera on. */
export const inTurn = createSerialExecutor();

export const LiveTracker = {
  isTracking: false,
  isRecording: false,
  pace: null as Pace | null,
  trackingMode: null as TrackingMode | null,
  outputVideoUri: null as string | null,

  async startTracking({ trackingMode, pace, isColoredPreview }: Subject & TrackingOptions) {
    await MarnfeldModule.startLiveTracking({ trackingMode, isColoredPreview });
    this.isTracking = true;
    this.pace = pace;
    this.trackingMode = trackingMode;
  },

  /** A clip that is still being recorded is thrown away. */
  async stopTracking() {
    if (!this.isTracking) return;
    this.isTracking = false;
    const abandoned = this.outputVideoUri;
    try {
      if (abandoned) await this.stopRecording().finally(() => discardVideoRecording(abandoned));
    } finally {
      await MarnfeldModule.stopLiveTracking();
    }
  },

  async startRecording() {
    if (this.isRecording) return;
    this.isRecording = true;
    try {
      const outputVideoUri = `file://${await BackgroundUploader.generateFilePathForUploadingWithoutExtension()}.mp4`;
      this.outputVideoUri = outputVideoUri;
      BackgroundUploader.createFakeReferenceToProtectFileFromDeletion(outputVideoUri);
      await MarnfeldModule.startLiveTrackingRecording({ outputVideoUri });
    } catch (error) {
      if (this.outputVideoUri) discardVideoRecording(this.outputVideoUri);
      this.isRecording = false;
      this.outputVideoUri = null;
      throw error;
    }
  },

  async stopRecording(): Promise<LiveRecordingResult | null> {
    const { outputVideoUri: videoUri, pace, trackingMode } = this;
    if (!videoUri || !pace || !trackingMode) return null;
    this.isRecording = false;
    this.outputVideoUri = null;
    const { durationMillis, metrics } = await MarnfeldModule.stopLiveTrackingRecording();
    return { videoUri, videoDurationMillis: durationMillis, metrics, pace, trackingMode, contentType: 'video/mp4' };
  },
};
