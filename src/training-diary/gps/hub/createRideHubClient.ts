/*
 * Keeps the one connection to a ride's hub, in `held`, and passes its messages on through
 * emitters. Connecting, sending and disconnecting go through one serial queue, and `held` is
 * changed only inside it. Each queued step compares its ride with `held` when its turn comes, not
 * when it was called. Connecting fetches the hub's address, picks the in-app or the Android
 * connection, registers the handlers and then starts.
 */
import { type GpsRidePoint, getGpsTrackerConnectionInfo, type RideActorType, type RideHubUser } from '@/core/api';
import { AccessTokenManager, TokenStore } from '@/core/api/tokens';
import { createEventEmitter, createObservableValue, createSerialExecutor } from '@/core/events';
import { createLogger, logUnhandled } from '@/core/log';
import { device } from '@/platform/device';
import type { RetryPolicy } from '@/platform/hub';
import { type Connection, LOG_TAG } from './connection';

/**
 * Indexed by the number of earlier retries: 0 gives no delay, 1 gives 2000 ms, 2 gives 10 seconds,
 * and from 3 on the longest delay applies.
 */
const RETRY_DELAYS_MS = [0, 2000, 10_000];
const LONGEST_RETRY_DELAY_MS = 30_000;
const TOKEN_RENEWAL_DELAY_MS = 10_000;

const logger = createLogger(LOG_TAG);

type ConnectOptions = { horseEventId: string; actorType: RideActorType; shouldWorkInBackground?: boolean };

/**
 * The refusal is recognised by its text alone, so a failure that is not an `Error` never counts as
 * one.
 */
const isTokenRefused = (failure: unknown) => failure instanceof Error && failure.message.includes('401');

/**
 * The policy has to answer with a number at once, so the refresh is started but not awaited. The
 * in-app connection gets a fixed delay in which it can finish; the Android one goes on with the
 * delay for its count.
 */
const retryPolicyFor = (isInApp: boolean): RetryPolicy => ({
  nextRetryDelayInMilliseconds: ({ previousRetryCount, retryReason }) => {
    if (isTokenRefused(retryReason)) {
      // For both kinds: in a pocket the app makes no other call that would renew the token.
      AccessTokenManager.refresh().catch(logUnhandled(LOG_TAG));
      if (isInApp) return TOKEN_RENEWAL_DELAY_MS;
    }
    return RETRY_DELAYS_MS[previousRetryCount] ?? LONGEST_RETRY_DELAY_MS;
  },
});

/**
 * Imported on demand, so the module of the connection that is not used isn't loaded.
 */
const loadKind = async (isInApp: boolean) =>
  isInApp
    ? (await import('./createInAppConnection')).createInAppConnection
    : (await import('./createAndroidNativeConnection')).createAndroidNativeConnection;

/**
 * Holds at most one connection to a ride's hub and runs its calls strictly one after another. Each call names its
 * ride: another ride may have taken the connection before the call's turn comes.
 */
export const createRideHubClient = () => {
  const inOrder = createSerialExecutor();
  const usersChangedEmitter = createEventEmitter<{ users: RideHubUser[] }>();
  const watchPointsEmitter = createEventEmitter<{ points: GpsRidePoint[] }>();
  const completedEmitter = createEventEmitter();
  const connectionIdObservableValue = createObservableValue<string | null>(null);
  let held: { horseEventId: string; connection: Connection } | undefined;

  // `held` is emptied even if the stop fails. The failure still reaches the caller, but the next
  // `connect` finds the place free.
  const drop = async () => {
    try {
      await held?.connection.stop();
    } finally {
      held = undefined;
    }
  };

  const open = async (
    { horseEventId, actorType, shouldWorkInBackground = false }: ConnectOptions,
    isSamePerson: () => boolean,
  ) => {
    if (held) {
      logger.warn('Connection is already open', { horseEventId, actorType });
      await drop();
    }
    // The native connection is for Android with background work asked for; any other case runs in
    // the app.
    const isInApp = !shouldWorkInBackground || device.os !== 'android';
    const [{ hubUrl }, createConnection] = await Promise.all([
      getGpsTrackerConnectionInfo(horseEventId, actorType),
      loadKind(isInApp),
    ]);
    const connection = createConnection({
      hubUrl,
      // Where one person has been is never sent in the name of the next on this phone, who may ride the same horse.
      accessTokenFactory: () => (isSamePerson() && TokenStore.getTokens().accessToken) || '',
      retryPolicy: retryPolicyFor(isInApp),
      onConnected: ({ connectionId }) => connectionIdObservableValue.set(connectionId),
      onDisconnected: (error) => {
        if (error) logger.error('Disconnected due to an error', { horseEventId, error });
        connectionIdObservableValue.set(null);
      },
    });
    // Held before it is started, so a connection whose start fails can still be stopped by
    // `disconnect`.
    held = { horseEventId, connection };

    // Handlers come before the start, because the Android connection refuses them in any state but
    // 'closed'.
    connection.on('users', usersChangedEmitter.emitEvent);
    if (actorType === 'subscriber') {
      connection.on('watchPoints', watchPointsEmitter.emitEvent);
      connection.on('completed', completedEmitter.emitEvent);
    }
    try {
      await connection.start();
    } catch (failure) {
      // One second try, for the in-app connection and a refused token. The new token needs no
      // handing over, as the connection asks `accessTokenFactory` for it.
      if (!isInApp || !isTokenRefused(failure)) throw failure;
      await AccessTokenManager.refresh();
      await connection.start();
    }
  };

  const invoke = (horseEventId: string, method: string, argument: object) =>
    inOrder(async () => {
      // Checked inside the queue: at the time of the call an earlier `connect` or `disconnect` may
      // still be waiting.
      if (held?.horseEventId !== horseEventId) throw new Error('NOT_CONNECTED');
      await held.connection.invoke(method, argument);
    });

  return {
    usersChangedEmitter,
    watchPointsEmitter,
    completedEmitter,
    connectionIdObservableValue,
    /** Also while the connection is away, or has failed to start. */
    isConnectedOrTemporarilyDisconnected: (horseEventId: string) => held?.horseEventId === horseEventId,

    connect(options: ConnectOptions) {
      logger.trace('connect', options);
      // Called now and not in the queued step, so it is the sign-in at the time of the call that
      // counts, however long the queue is.
      const isSamePerson = TokenStore.rememberSignIn();
      return inOrder(() => open(options, isSamePerson));
    },
    savePoints: (horseEventId: string, points: GpsRidePoint[]) => invoke(horseEventId, 'savePoints', { points }),
    complete(horseEventId: string) {
      logger.trace('complete');
      return invoke(horseEventId, 'completed', {});
    },
    disconnect(horseEventId: string) {
      logger.trace('disconnect');
      return inOrder(async () => {
        // Unlike `invoke`, a disconnect for a ride that isn't held does not fail; it warns and
        // leaves the connection alone.
        if (held?.horseEventId === horseEventId) await drop();
        else logger.warn('Not currently connected');
      });
    },
  };
};

export type RideHubClient = ReturnType<typeof createRideHubClient>;
