import { onSignal, sendSignal } from '../browser/signals';
import { removeBanners, showBanner } from './banner';
import type { ForegroundPush, Push, ReceivedPush } from './contract';
import { createSubscription } from './subscription';

export type { ReceivedPush } from './contract';

const foregroundListeners = new Set<(event: ForegroundPush) => void>();
let systemNotices: Notification[] = [];

const press = (notification: ReceivedPush) => sendSignal('pushClicked', notification);

/** False where the browser or the person doesn't allow it. */
const showInSystem = (notification: ReceivedPush): boolean => {
  if (!('Notification' in window) || Notification.permission !== 'granted') return false;
  try {
    const notice = new Notification(notification.title, { body: notification.body });
    notice.addEventListener('click', () => {
      window.focus();
      press(notification);
    });
    systemNotices = [...systemNotices, notice];
    return true;
  } catch {
    // Browsers on phones let only a background script show one.
    return false;
  }
};

const showInPage = (notification: ReceivedPush) => showBanner(notification, () => press(notification));

const offerToListeners = (notification: ReceivedPush) => {
  let isPrevented = false;
  let isShown = false;
  const display = () => {
    if (!isShown) showInPage(notification);
    isShown = true;
  };
  const preventDefault = () => {
    isPrevented = true;
  };
  for (const listener of [...foregroundListeners]) listener({ notification, preventDefault, display });
  if (!isPrevented) display();
};

onSignal('pushArrived', (notification) => {
  if (document.visibilityState === 'visible') offerToListeners(notification);
  else if (!showInSystem(notification)) showInPage(notification);
});

const subscription = createSubscription((notification) => sendSignal('pushArrived', notification));

const askBrowser = async () => {
  if ('Notification' in window && Notification.permission === 'default') await Notification.requestPermission();
};

export const push: Push = {
  start: () => subscription.start(),
  isOptedIn: () => subscription.isOptedIn(),
  onSubscriptionChange: (listener) => subscription.onChange(listener),
  optIn: () => {
    // Without the browser's leave, notices still show inside the page.
    askBrowser().catch(() => undefined);
    subscription.choose(true);
  },
  optOut: () => subscription.choose(false),
  addTags: (tags) => subscription.request({ do: 'addTags', tags }),
  removeTags: (keys) => subscription.request({ do: 'removeTags', keys }),
  clearAll: () => {
    removeBanners();
    for (const notice of systemNotices) notice.close();
    systemNotices = [];
  },
  onForeground: (listener) => {
    foregroundListeners.add(listener);
    return () => {
      foregroundListeners.delete(listener);
    };
  },
  onClick: (listener) => onSignal('pushClicked', (notification) => listener({ notification })),
};
