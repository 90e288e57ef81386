import { backgroundScript } from '../background-script';
import { createHubClient, type HubClient } from '../hub';
import { phoneLocation } from '../location';
import type { GpsModule, GpsModuleEvents } from './contract';

export type { GpsModuleEvents } from './contract';

type Service = { hub: HubClient; accessToken: string; stopTracking(): void };

const listeners: { [Name in keyof GpsModuleEvents]: Set<(payload: GpsModuleEvents[Name]) => void> } = {
  connected: new Set(),
  disconnected: new Set(),
  receivedMethodCall: new Set(),
  invocationResult: new Set(),
  setTimeoutElapsed: new Set(),
};

let running: Service | undefined;

const emit = <Name extends keyof GpsModuleEvents>(name: Name, payload: GpsModuleEvents[Name]) => {
  for (const listener of [...listeners[name]]) listener(payload);
};

/** What a stopped service still has to say must not reach the connection that follows it. */
const emitFor: <Name extends keyof GpsModuleEvents>(from: Service, name: Name, payload: GpsModuleEvents[Name]) => void =
  (from, name, payload) => {
    if (from === running) emit(name, payload);
  };

const failed = (error: unknown) => ({ error: error instanceof Error ? error.message : String(error) });

const open = (service: Service) => {
  service.hub.start().then(
    () => emitFor(service, 'connected', { connectionId: service.hub.connectionId }),
    (error) => emitFor(service, 'disconnected', failed(error)),
  );
};

const invoke = async (method: string, args: string) => {
  if (!running) throw new Error('The service is not running.');
  await running.hub.invoke(method, ...JSON.parse(args));
};

/** The location package's foreground service keeps the app alive, the held script its timers; the hub is script. */
export const AppGpsModule: GpsModule = {
  startForegroundService: ({ hubUrl, accessToken, subscribeToMethods, notificationTitle, notificationDescription }) => {
    if (running) AppGpsModule.stopForegroundService();
    const service: Service = {
      accessToken,
      hub: createHubClient(hubUrl, () => service.accessToken),
      stopTracking: phoneLocation.keepTracking({ title: notificationTitle, text: notificationDescription }),
    };
    running = service;
    backgroundScript.hold();
    for (const target of subscribeToMethods) {
      service.hub.on(target, (arg) =>
        emitFor(service, 'receivedMethodCall', { target, arg: JSON.stringify(arg ?? null) }),
      );
    }
    service.hub.onclose((error) => emitFor(service, 'disconnected', error ? failed(error) : {}));
    open(service);
  },

  invokeMethod: ({ method, args, invocationId }) => {
    invoke(method, args).then(
      () => emit('invocationResult', { invocationId }),
      (error) => emit('invocationResult', { invocationId, ...failed(error) }),
    );
  },

  reconnect: ({ accessToken }) => {
    if (!running) return emit('disconnected', { error: 'The service is not running.' });
    running.accessToken = accessToken;
    open(running);
  },

  stopForegroundService: () => {
    const service = running;
    running = undefined;
    const finish = (outcome: GpsModuleEvents['disconnected']) => {
      service?.stopTracking();
      if (running) return;
      emit('disconnected', outcome);
      backgroundScript.release();
    };
    Promise.resolve(service?.hub.stop()).then(
      () => finish({}),
      (error) => finish(failed(error)),
    );
  },

  setTimeout: (id, delayMs) => {
    setTimeout(() => emit('setTimeoutElapsed', { id }), delayMs);
  },

  addListener: (name, listener) => {
    listeners[name].add(listener);
    return () => {
      listeners[name].delete(listener);
    };
  },
};
