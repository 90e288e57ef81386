import type { AppStateName } from '../app-state';
import type { AttributionLink } from '../attribution';
import { journal } from '../browser/journal';
import { type PlayedPermission, playedPermissions } from '../browser/playedPermissions';
import { sendSignal } from '../browser/signals';
import type { PermissionStatus } from '../permissions';
import { push, type ReceivedPush } from '../push';
import type { EdgeInsets } from '../safe-area';

/** Plays what a phone would do to the app, and tells what the app asked of the phone. */
export const driver = {
  /** Everything in the order in which it was asked. */
  journal,
  /** For example `calls('alert')`, `calls('openedLink')`, `calls('screenView')`, `calls('attributionEvent')`, `calls('push')`. */
  calls: (kind: string) => journal.filter((entry) => entry.kind === kind).map(({ detail }) => detail),
  forgetCalls: () => {
    journal.length = 0;
  },
  openUrl: (url: string) => sendSignal('url', { url }),
  setAppState: (state: AppStateName) => sendSignal('appState', state),
  setInsets: (insets: EdgeInsets) => sendSignal('insets', insets),
  /** 0 hides the keyboard. */
  setKeyboardHeight: (height: number) => sendSignal('keyboardHeight', height),
  setPermission: (permission: PlayedPermission, status: PermissionStatus) => {
    playedPermissions.set(permission, status);
  },
  setPushOptIn: (isOptedIn: boolean) => (isOptedIn ? push.optIn() : push.optOut()),
  deliverPush: (notification: ReceivedPush) => sendSignal('pushArrived', notification),
  clickPush: (notification: ReceivedPush) => sendSignal('pushClicked', notification),
  fireAttributionLink: (link: AttributionLink) => sendSignal('attributionLink', link),
};

declare global {
  interface Window {
    tovanikDriver?: typeof driver;
  }
}
