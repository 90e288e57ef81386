export type Sound = {
  /** Starts as soon as the file is loaded. */
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  seconds(): number;
  /** Nothing may be asked of the sound afterwards. */
  release(): void;
};

export type SoundListeners = { onEnd(): void; onError(error: unknown): void };

export type OpenSound = (url: string, listeners: SoundListeners) => Sound;
