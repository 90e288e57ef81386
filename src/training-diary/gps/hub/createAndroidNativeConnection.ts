/*
 * Runs a hub connection through native calls whose outcome arrives later as events. `start`,
 * `invoke` and `stop` each leave a pending promise behind, and the event listeners settle it. The
 * state is not stored but worked out from the timer id, the connected flag and the pending
 * promises, so these have to change together. A disconnect that neither a start nor a stop is
 * waiting for leads into a round of timer, reconnect and event, which a connection or a stop ends.
 * The listeners are added on creation and removed by `stop`, so a stopped object cannot be started
 * again with effect.
 */
import { createLogger } from '@/core/log';
import { AppGpsModule, type GpsModuleEvents } from '@/platform/gps-module';
import type { RetryPolicy } from '@/platform/hub';
import { type Connection, type ConnectionOptions, LOG_TAG } from './connection';
import { createBackgroundTimer } from './createBackgroundTimer';
import { trackingNotification } from './trackingNotification';

const logger = createLogger(LOG_TAG);

type Pending = { promise: Promise<void>; resolve(): void; reject(failure?: Error): void };

const createPending = (): Pending => {
  // The two empty functions merely satisfy the type checker: a promise runs its executor at once,
  // so `settle` holds the real ones before it is spread below.
  let settle: Omit<Pending, 'promise'> = { resolve: () => undefined, reject: () => undefined };
  const promise = new Promise<void>((resolve, reject) => {
    settle = { resolve, reject };
  });
  return { promise, ...settle };
};

/**
 * Counts the retries and the time of one series of losses. The first request passes a count of 0,
 * the next one 1.
 */
const createReconnector = (retryPolicy: RetryPolicy) => {
  const createdAt = Date.now();
  let previousRetryCount = 0;
  return {
    getNextRetryDelayAndIncreaseRetriesCount(retryReason?: Error) {
      const elapsedMilliseconds = Date.now() - createdAt;
      const delay = retryPolicy.nextRetryDelayInMilliseconds({ retryReason, previousRetryCount, elapsedMilliseconds });
      previousRetryCount += 1;
      return delay;
    },
  };
};

const notificationOptions = () => {
  const { title, text } = trackingNotification();
  return {
    channelId: 'locationChannel',
    channelName: title,
    channelDescription: text,
    notificationId: 420,
    notificationTitle: title,
    notificationDescription: text,
  };
};

/** A connection that lives in Android's foreground service and waits on its timers, so it goes on in a pocket. */
export const createAndroidNativeConnection = (options: ConnectionOptions): Connection => {
  const { hubUrl, accessTokenFactory, retryPolicy, onConnected, onDisconnected } = options;
  const handlers = new Map<string, (json: string) => void>();
  const invocations = new Map<number, Pending>();
  const timer = createBackgroundTimer();
  let lastInvocationId = 1000;
  let isConnected = false;
  let pendingStart: Pending | undefined;
  let pendingClose: Pending | undefined;
  let pendingReconnection: Pending | undefined;
  let reconnector: ReturnType<typeof createReconnector> | undefined;
  let reconnectionTimerId: number | undefined;

  // The order of the checks matters. After a loss the timer id gives 'reconnecting'; once the
  // timer has elapsed, the pending attempt gives 'opening'; a connected event then gives 'opened'.
  const getConnectionState = () => {
    if (reconnectionTimerId !== undefined) return 'reconnecting';
    if (isConnected) return pendingClose ? 'closing' : 'opened';
    return pendingStart || pendingReconnection ? 'opening' : 'closed';
  };

  const requireState = (expected: ReturnType<typeof getConnectionState>) => {
    const actual = getConnectionState();
    if (actual !== expected) {
      throw new Error(`Expected connection state to be '${expected}' but it's actually '${actual}'.`);
    }
  };

  const reconnect = (after: number) => {
    logger.trace('Reconnection timer elapsed', { after });
    // Cleared first, or the state would stay 'reconnecting' during the attempt and after its
    // success.
    reconnectionTimerId = undefined;
    pendingReconnection = createPending();
    // The token is asked for anew at each attempt, so one renewed since the last attempt is picked
    // up.
    AppGpsModule.reconnect({ accessToken: accessTokenFactory() });
  };

  const handleLoss = (failure?: Error) => {
    // Only `stop` waits for an attempt, and only for its end.
    pendingReconnection?.resolve();
    pendingReconnection = undefined;
    // A reconnector exists from the first loss until the next connection, so its absence marks a
    // new series. That is why `onDisconnected` hears of a series once, however many attempts fail.
    if (!reconnector) {
      logger.trace('First reconnection, init reconnector');
      onDisconnected(failure ?? null);
      reconnector = createReconnector(retryPolicy);
    }
    const delay = reconnector.getNextRetryDelayAndIncreaseRetriesCount(failure);
    // `delay` goes in twice: as the time to wait and as the argument that `reconnect` logs.
    reconnectionTimerId = timer.setTimeout(reconnect, delay, delay);
  };

  // Serves first connections and reconnections alike. Dropping the reconnector makes the next loss
  // begin again at a count of 0. Code that awaits the promises resumes in a later microtask, so
  // `onConnected` has run before `start` returns.
  const handleConnected = (opened: GpsModuleEvents['connected']) => {
    logger.trace('Connected handler');
    isConnected = true;
    pendingStart?.resolve();
    pendingReconnection?.resolve();
    pendingStart = pendingReconnection = reconnector = undefined;
    onConnected(opened);
  };

  const handleDisconnected = ({ error }: GpsModuleEvents['disconnected']) => {
    logger.trace('Disconnected handler');
    isConnected = false;
    const failure = error ? new Error(error) : undefined;
    // A loss leaves here because `handleLoss` decides for itself whether `onDisconnected` is told.
    if (!pendingStart && !pendingClose) return handleLoss(failure);
    if (pendingStart) {
      // A disconnect during a start makes it fail even if no error came with it; the rejection
      // value is then undefined.
      pendingStart.reject(failure);
    } else if (failure) {
      logger.error('Unexpected error when destroying connection', { error });
      pendingClose?.reject(failure);
    } else {
      pendingClose?.resolve();
    }
    pendingStart = pendingClose = undefined;
    onDisconnected(failure ?? null);
  };

  const subscriptions = [
    AppGpsModule.addListener('connected', handleConnected),
    AppGpsModule.addListener('disconnected', (data) => {
      try {
        handleDisconnected(data);
      } catch (e) {
        logger.error('Unexpected error in disconnected handler', { e, data });
      }
    }),
    AppGpsModule.addListener('receivedMethodCall', ({ target, arg }) => handlers.get(target)?.(arg)),
    AppGpsModule.addListener('invocationResult', ({ invocationId, error }) => {
      // An id that is unknown or was already aborted finds nothing here, and its result is
      // ignored.
      const invocation = invocations.get(invocationId);
      invocations.delete(invocationId);
      if (error) invocation?.reject(new Error(error));
      else invocation?.resolve();
    }),
  ];

  // Brings the connection to rest before a stop: calls are aborted and a waiting timer is dropped,
  // but an attempt under way is waited for. It may still succeed, so the caller has to look at the
  // state again afterwards.
  const endWhatIsPending = async () => {
    for (const { reject } of invocations.values()) {
      reject(new Error('The connection has been closed, aborting this call.'));
    }
    invocations.clear();
    if (reconnectionTimerId !== undefined) timer.clearTimeout(reconnectionTimerId);
    reconnectionTimerId = undefined;
    if (pendingReconnection) {
      logger.trace('Waiting until reconnection completes or fails');
      await pendingReconnection.promise;
    }
    if (pendingStart) {
      logger.trace('Waiting until connection completes or fails');
      // `pendingStart` can be rejected, and that failure belongs to the caller of `start`;
      // `allSettled` keeps it from ending the stop. `pendingReconnection` is only ever resolved,
      // so a plain await does above.
      await Promise.allSettled([pendingStart.promise]);
    }
  };

  return {
    on(method, handler) {
      // The method names are handed over once, by `start`, so handlers have to be in place before
      // it.
      requireState('closed');
      handlers.set(method, (json) => handler(JSON.parse(json)));
    },
    async start() {
      requireState('closed');
      const started = createPending();
      // Set before the native call, so that an event finds it however soon it comes. `invoke`
      // registers its promise first for the same reason.
      pendingStart = started;
      AppGpsModule.startForegroundService({
        hubUrl,
        accessToken: accessTokenFactory(),
        subscribeToMethods: [...handlers.keys()],
        ...notificationOptions(),
      });
      await started.promise;
    },
    async invoke(method, ...args) {
      requireState('opened');
      const finished = createPending();
      lastInvocationId += 1;
      invocations.set(lastInvocationId, finished);
      AppGpsModule.invokeMethod({ method, args: JSON.stringify(args), invocationId: lastInvocationId });
      await finished.promise;
    },
    async stop() {
      try {
        await endWhatIsPending();
        // Just an open connection has a disconnected event to wait for. In any other state the
        // service is stopped without waiting.
        const closed = getConnectionState() === 'opened' ? createPending() : undefined;
        pendingClose = closed;
        AppGpsModule.stopForegroundService();
        if (closed) await closed.promise;
      } finally {
        // Runs after a failed stop too. Otherwise the old listeners would go on reacting to events
        // meant for a later connection.
        for (const unsubscribe of subscriptions) unsubscribe();
        timer.destroy();
      }
    },
  };
};
