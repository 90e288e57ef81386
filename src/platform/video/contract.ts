import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type VideoHandle = {
  /** Unless it is `paused`, the video plays on from there, also when it had come to its end. */
  seek(seconds: number): void;
  /** There the whole picture shows, with controls. A `paused` video stands still again afterwards. */
  presentFullscreen(): Promise<void>;
};

export type VideoProps = {
  ref?: Ref<VideoHandle>;
  /** An address, or a clip that the app carries. */
  source: string | number;
  muted?: boolean;
  repeat?: boolean;
  paused?: boolean;
  /** The phone's own buttons for play, pause and position. */
  controls?: boolean;
  /** The sound goes on while the app is in the background. An iPhone only. */
  playsInBackground?: boolean;
  resizeMode?: 'cover' | 'contain';
  style?: StyleProp<ViewStyle>;
  /** Its length is known. On a phone the first picture may be a while yet. */
  onLoad?(event: { durationSeconds: number }): void;
  /** Width by height of the picture as it is shown. Comes after `onLoad`, if it can be told. */
  onAspectRatio?(ratio: number): void;
  onFirstPicture?(): void;
  onProgress?(event: { currentSeconds: number }): void;
  onEnd?(): void;
  onFullscreenExit?(): void;
  onError?(error?: { message: string }): void;
};
