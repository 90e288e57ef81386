export const RECORDING_SETTINGS = { sampleRate: 22_050, numberOfChannels: 1, bitRate: 32_000 } as const;

/** Holds the microphone until it is stopped. */
export type Recording = {
  /** Without the pauses. */
  seconds(): number;
  pause(): Promise<void>;
  resume(): Promise<void>;
  /** Settles when the file is complete, and fails when there is none. */
  stop(): Promise<void>;
};

export type AudioRecorder = {
  /**
   * Needs the microphone permission. The recording replaces an earlier one of that name. When a call or an alarm takes
   * the microphone, it is paused and `onInterrupted` is told.
   */
  start(fileName: string, onInterrupted: () => void): Promise<Recording>;
  /** Where a stopped recording can be played and uploaded from. */
  urlOf(fileName: string): string;
};
