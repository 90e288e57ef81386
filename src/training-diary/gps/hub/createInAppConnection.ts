/*
 * Fits the hub client to the `Connection` interface, reporting its events and the outcomes of
 * `start` and `stop` through `onConnected` and `onDisconnected`.
 */
import { createHubClient } from '@/platform/hub';
import type { Connection, ConnectionOptions } from './connection';

export const createInAppConnection = (options: ConnectionOptions): Connection => {
  const { hubUrl, accessTokenFactory, retryPolicy, onConnected, onDisconnected } = options;
  const hub = createHubClient(hubUrl, accessTokenFactory, retryPolicy);
  hub.onreconnecting((failure) => onDisconnected(failure ?? null));
  hub.onclose((failure) => onDisconnected(failure ?? null));
  hub.onreconnected(() => onConnected({ connectionId: hub.connectionId }));

  // Throws the failure again, so the caller's promise is rejected as well as the listener told. As
  // second argument of `then` it does not catch what `onConnected` throws.
  const passOn = (failure: unknown) => {
    onDisconnected(failure);
    throw failure;
  };

  return {
    on: (method, handler) => hub.on(method, handler),
    start: () => hub.start().then(() => onConnected({ connectionId: hub.connectionId }), passOn),
    stop: () => hub.stop().then(() => onDisconnected(null), passOn),
    invoke: (method, ...args) => hub.invoke(method, ...args),
  };
};
