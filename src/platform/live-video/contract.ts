import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Another participant. `data` is what the API server wrote into their token. */
export type LiveConnection = { connectionId: string; data?: string };

export type LiveStream = { streamId: string; name: string; width: number; height: number; hasVideo: boolean };

export type SessionEventHandlers = {
  sessionConnected?(): void;
  sessionReconnecting?(): void;
  sessionReconnected?(): void;
  /** For good, also when the first try failed: only a new session connects again. */
  sessionDisconnected?(): void;
  connectionCreated?(connection: LiveConnection): void;
  connectionDestroyed?(connection: LiveConnection): void;
  /** Of another participant. */
  streamCreated?(stream: LiveStream): void;
};

/** Connected while it is drawn. Another id or token needs another `key`. */
export type SessionProps = {
  apiKey: string;
  sessionId: string;
  token: string;
  eventHandlers: SessionEventHandlers;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

type PublisherProperties = {
  name?: string;
  /** False leaves the camera off. */
  videoTrack?: boolean;
  cameraPosition?: 'front' | 'back';
  resolution?: '1280x720';
  frameRate?: 30;
  publishAudio?: boolean;
  /** Whether a poor connection may drop the picture to save the sound. */
  audioFallbackEnabled?: boolean;
};

type PublisherEventHandlers = {
  /** From 0 to 1. */
  audioLevel?(level: number): void;
  error?(event: unknown): void;
  /** From the phone's native video layer. */
  otrnError?(event: unknown): void;
};

/** Sends camera and microphone while it is drawn inside a session, and shows the camera's picture. */
export type PublisherProps = {
  properties: PublisherProperties;
  eventHandlers?: PublisherEventHandlers;
  style?: StyleProp<ViewStyle>;
};

export type StreamProperties = {
  subscribeToAudio: boolean;
  subscribeToVideo: boolean;
  style: { width: number; height: number };
};

/** The counters run from the beginning of the subscription. */
export type AudioNetworkStatsEvent = {
  audioStats: { audioBytesReceived: number; audioPacketsLost: number; audioPacketsReceived: number };
};

export type VideoNetworkStatsEvent = {
  videoStats: { videoBytesReceived: number; videoPacketsLost: number; videoPacketsReceived: number };
};

export type VideoSwitchEvent = { streamId: string; reason: string };

export type SubscriberEventHandlers = {
  audioNetworkStats?(event: AudioNetworkStatsEvent): void;
  videoNetworkStats?(event: VideoNetworkStatsEvent): void;
  videoDisabled?(event: VideoSwitchEvent): void;
  videoEnabled?(event: VideoSwitchEvent): void;
  error?(event: unknown): void;
  otrnError?(event: unknown): void;
};

export type SubscriberProps = {
  /** By stream id. A stream without an entry is neither seen nor heard. */
  streamProperties?: Record<string, StreamProperties>;
  /** Receives the session's own stream for its statistics, unseen and unheard. */
  subscribeToSelf?: boolean;
  eventHandlers?: SubscriberEventHandlers;
};
