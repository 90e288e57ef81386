import { createObservableValue } from '@/core/events';
import { logUnhandled } from '@/core/log';
import { openLink } from '@/core/openLink';
import { isAndroid, settings } from '@/core/settings';
import { appState } from '@/platform/app-state';
import { push, type ReceivedPush } from '@/platform/push';
import type { AppStore } from '@/state/types';
import { DeepLinkService } from '../links';
import {
  addNotificationReceivedListener,
  ignoreNextAchievement,
  shouldSilenceNotification,
} from './foregroundDecision';
import { forgetUser, setUserEmailAndTags } from './tagUser';

const TAG = 'Notifications';

const pushNotificationsEnabledObservableValue = createObservableValue(false);
let stops: (() => void)[] = [];

const clearTray = () => {
  if (isAndroid) push.clearAll();
};

const openNotification = ({ launchURL, additionalData }: ReceivedPush) => {
  if (launchURL?.startsWith('https')) {
    openLink(launchURL).catch(logUnhandled(TAG));
    return;
  }
  const link = launchURL || additionalData?.deepLink;
  if (link) DeepLinkService.onOpenPushNotificationDeepLink(String(link), { notificationData: additionalData });
};

const unsubscribe = () => {
  for (const stop of stops) stop();
  stops = [];
};

const subscribe = ({ dispatch }: Pick<AppStore, 'dispatch'>) => {
  unsubscribe();
  push.start(settings.oneSignalAppId);
  push.isOptedIn().then(pushNotificationsEnabledObservableValue.set).catch(logUnhandled(TAG));
  stops = [
    push.onSubscriptionChange(pushNotificationsEnabledObservableValue.set),
    push.onForeground(({ notification, preventDefault, display }) => {
      if (shouldSilenceNotification(notification, dispatch)) preventDefault();
      else display();
    }),
    appState.listen((state) => {
      if (state === 'active') clearTray();
    }),
    push.onClick(({ notification }) => openNotification(notification)),
  ];
  clearTray();
};

/** The one service between the app and the pushes. */
export const Notifications = {
  subscribe,
  unsubscribe,
  setUserEmailAndTags,
  forgetUser,
  /** Whether this phone takes pushes. */
  pushNotificationsEnabledObservableValue,
  setPushNotificationsEnabled: (enabled: boolean) => (enabled ? push.optIn() : push.optOut()),
  ignoreNextAchievement,
  addNotificationReceivedListener,
};
