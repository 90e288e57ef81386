type Sound = {
  /** Starts as soon as the file is loaded. */
  play(): void;
  pause(): void;
  seek(seconds: number): void;
  seconds(): number;
  /** Nothing may be asked of the sound afterwards. */
  release(): void;
};

type SoundListeners = {
  onEnd(): void;
  /** A call, another app or pulled headphones have silenced it. It plays on only when told to. */
  onInterrupted(): void;
  onError(error: unknown): void;
};

/** An address, or a file that the app carries, as `require` gives it. */
export type SoundSource = string | number;

export type SoundOptions = {
  /** Leaves the phone's audio as the call has set it up: switching to playback would cut the microphone. */
  isDuringCall?: boolean;
};

export type OpenSound = (source: SoundSource, listeners: SoundListeners, options?: SoundOptions) => Sound;
