import type { RetryPolicy } from '@/platform/hub';

export type ConnectionOptions = {
  hubUrl: string;
  accessTokenFactory(): string;
  onConnected(opened: { connectionId: string | null }): void;
  onDisconnected(failure: unknown): void;
  retryPolicy: RetryPolicy;
};

/** One opening of a hub; after a loss it connects again by itself, until it is stopped. */
export type Connection = {
  on<Argument>(method: string, handler: (argument: Argument) => void): void;
  start(): Promise<void>;
  stop(): Promise<void>;
  /** Resolves when the hub has finished the call; fails at once while the hub is away. */
  invoke(method: string, ...args: unknown[]): Promise<void>;
};

export const LOG_TAG = 'GpsTrackerConnection';
