import type { NotificationClickEvent, NotificationWillDisplayEvent, OSNotification } from 'react-native-onesignal';
import { ifLinked } from '../linked/ifLinked';
import type { Push, ReceivedPush } from './contract';

export type { ReceivedPush } from './contract';

const isField = (entry: [string, unknown]): entry is [string, string | number] =>
  typeof entry[1] === 'string' || typeof entry[1] === 'number';

const received = ({ title = '', body, additionalData, launchURL }: OSNotification): ReceivedPush => ({
  title,
  body,
  additionalData: additionalData && Object.fromEntries(Object.entries(additionalData).filter(isField)),
  launchURL,
});

const OneSignal = ifLinked<typeof import('react-native-onesignal').OneSignal>(
  'OneSignal',
  () => require('react-native-onesignal').OneSignal,
);
const { User, Notifications } = OneSignal ?? {};

export const push: Push = {
  start: (appId) => OneSignal?.initialize(appId),
  isOptedIn: async () => (await User?.pushSubscription.getOptedInAsync()) ?? false,
  onSubscriptionChange: (listener) => {
    const onChange = ({ current }: { current: { optedIn: boolean } }) => listener(current.optedIn);
    User?.pushSubscription.addEventListener('change', onChange);
    return () => User?.pushSubscription.removeEventListener('change', onChange);
  },
  optIn: () => User?.pushSubscription.optIn(),
  optOut: () => User?.pushSubscription.optOut(),
  addTags: (tags) => User?.addTags(tags),
  removeTags: (keys) => User?.removeTags(keys),
  clearAll: () => Notifications?.clearAll(),
  onForeground: (listener) => {
    const onWillDisplay = (event: NotificationWillDisplayEvent) =>
      listener({
        notification: received(event.getNotification()),
        preventDefault: () => event.preventDefault(),
        display: () => event.getNotification().display(),
      });
    Notifications?.addEventListener('foregroundWillDisplay', onWillDisplay);
    return () => Notifications?.removeEventListener('foregroundWillDisplay', onWillDisplay);
  },
  onClick: (listener) => {
    const onClicked = ({ notification }: NotificationClickEvent) => listener({ notification: received(notification) });
    Notifications?.addEventListener('click', onClicked);
    return () => Notifications?.removeEventListener('click', onClicked);
  },
};
