import { HubConnectionBuilder, LogLevel } from '@microsoft/signalr';

export type RetryPolicy = {
  nextRetryDelayInMilliseconds(context: {
    previousRetryCount: number;
    retryReason?: Error;
    elapsedMilliseconds: number;
  }): number;
};

/** Closing a connection waits for an opening that is under way; the package would give it 100 seconds. */
const OPENING_PATIENCE_MS = 20_000;

/** A client of a SignalR hub. Without a retry policy a lost connection stays closed. */
export const createHubClient = (url: string, accessTokenFactory: () => string, retryPolicy?: RetryPolicy) => {
  const builder = new HubConnectionBuilder()
    .withUrl(url, { accessTokenFactory, withCredentials: false, timeout: OPENING_PATIENCE_MS })
    // Its log tells the socket's address, and in a browser that holds the token.
    .configureLogging(LogLevel.None);
  return (retryPolicy ? builder.withAutomaticReconnect(retryPolicy) : builder).build();
};

export type HubClient = ReturnType<typeof createHubClient>;
