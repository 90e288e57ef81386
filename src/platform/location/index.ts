import {
  Accuracy,
  ActivityType,
  enableNetworkProviderAsync,
  hasServicesEnabledAsync,
  hasStartedLocationUpdatesAsync,
  type LocationObject,
  startLocationUpdatesAsync,
  stopLocationUpdatesAsync,
} from 'expo-location';
import { defineTask } from 'expo-task-manager';
import { Platform } from 'react-native';
import { appState } from '../app-state';
import { createSerialExecutor } from '../serial-executor';
import type { PhoneLocation, PositionListeners, TrackingNotification } from './contract';

export type { PositionFix, TrackingNotification } from './contract';

const TASK = 'ride-location';
const LOOK_AGAIN_MS = 3000;

const holders = new Set<{ notification: TrackingNotification }>();
const watchers = new Set<PositionListeners>();
const inOrder = createSerialExecutor();
let isStarted = false;
let lookingAgain: ReturnType<typeof setTimeout> | undefined;

const reportError = (error: unknown) => {
  for (const { onError } of watchers) onError(error);
};

const start = ({ title, text }: TrackingNotification) =>
  startLocationUpdatesAsync(TASK, {
    accuracy: Platform.OS === 'android' ? Accuracy.High : Accuracy.BestForNavigation,
    activityType: ActivityType.Fitness,
    distanceInterval: 0,
    timeInterval: 2000,
    // From Android 16 each handing over in the background uses up a daily allowance, after which positions are lost.
    deferredUpdatesInterval: Platform.OS === 'android' ? 10_000 : 0,
    pausesUpdatesAutomatically: false,
    showsBackgroundLocationIndicator: true,
    foregroundService: { notificationTitle: title, notificationBody: text, killServiceOnDestroy: true },
  });

/** Starts or stops the phone's updates, whichever the holders now call for. */
const settle = () =>
  inOrder(async () => {
    clearTimeout(lookingAgain);
    const [holder] = holders;
    if (holder && !isStarted) {
      // Android silently forgets what is asked for while location is off, and doesn't tell when it is back on.
      const isLocationOn = await hasServicesEnabledAsync();
      await start(holder.notification);
      isStarted = isLocationOn;
      if (!isStarted) lookingAgain = setTimeout(settle, LOOK_AGAIN_MS);
    } else if (!holder) {
      isStarted = false;
      if (await hasStartedLocationUpdatesAsync(TASK)) await stopLocationUpdatesAsync(TASK);
    }
  }).catch(reportError);

const restart = () => {
  isStarted = false;
  return settle();
};

/** Has to run at every start: the phone goes on with the updates of an app that was killed, and wakes it for them. */
export const defineLocationTask = () => {
  defineTask<{ locations?: LocationObject[] } | null>(TASK, async ({ data, error }) => {
    if (holders.size === 0) return settle();
    if (error) return reportError(error);
    for (const { coords, timestamp } of data?.locations ?? []) {
      // For no heading, as on a standing horse, an iPhone tells -1 and Android 0.
      const heading = coords.heading !== null && coords.heading > 0 ? coords.heading : null;
      for (const { onPosition } of watchers) onPosition({ timestamp, coords: { ...coords, heading } });
    }
  });
  // For a start that the phone refused, and for a person who comes back from the settings.
  appState.listen((state) => {
    if (state === 'active' && holders.size > 0) restart();
  });
  // With location switched off no fix would come to end them, and Android shows the notice of a ride that is over.
  settle();
};

export const phoneLocation: PhoneLocation = {
  keepTracking: (notification) => {
    const holder = { notification };
    holders.add(holder);
    settle();
    return () => {
      if (holders.delete(holder)) settle();
    };
  },
  watch: (listeners) => {
    watchers.add(listeners);
    // Android's question whether to switch location on. After a no, the phone gives what it still can.
    enableNetworkProviderAsync().then(restart, listeners.onError);
    return () => {
      watchers.delete(listeners);
    };
  },
};
