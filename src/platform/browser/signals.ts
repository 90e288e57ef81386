import type { EdgeInsets } from 'react-native-safe-area-context';
import type { AppStateName } from '../app-state/contract';
import type { AttributionLink } from '../attribution/contract';
import type { PositionFix } from '../location/contract';
import type { ReceivedPush } from '../push/contract';
import type { PlayedTracking } from '../tracker/contract';

/** What a phone tells its apps and a browser can't know: the driver plays it. */
type Signals = {
  url: { url: string };
  appState: AppStateName;
  keyboardHeight: number;
  insets: EdgeInsets;
  pushArrived: ReceivedPush;
  pushClicked: ReceivedPush;
  attributionLink: AttributionLink;
  position: PositionFix;
  tracker: PlayedTracking;
  screen: { name: string; params?: object };
};

type Listener<Name extends keyof Signals> = (value: Signals[Name]) => void;

const listeners: { [Name in keyof Signals]: Set<Listener<Name>> } = {
  url: new Set(),
  appState: new Set(),
  keyboardHeight: new Set(),
  insets: new Set(),
  pushArrived: new Set(),
  pushClicked: new Set(),
  attributionLink: new Set(),
  position: new Set(),
  tracker: new Set(),
  screen: new Set(),
};

export const onSignal = <Name extends keyof Signals>(name: Name, listener: Listener<Name>) => {
  const named: Set<Listener<Name>> = listeners[name];
  named.add(listener);
  return () => {
    named.delete(listener);
  };
};

export const sendSignal = <Name extends keyof Signals>(name: Name, value: Signals[Name]) => {
  const named: Set<Listener<Name>> = listeners[name];
  for (const listener of [...named]) listener(value);
};
