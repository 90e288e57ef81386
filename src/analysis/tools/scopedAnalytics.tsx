/*
 * Hands a tracking function down the React tree, so that components deep inside can report events
 * without a prop. Outside a provider the hook gives undefined, so callers need `?.`.
 */
import { createContext, type ReactNode, useContext } from 'react';
import { trackMarnfeldEvent } from '@/core/usageEvents';

type TrackEvent = (name: string, data?: object) => void;

const Scope = createContext<TrackEvent | undefined>(undefined);

/**
 * With the prefix `home_`, the event `start_press` is sent as `home_start_press`.
 */
export const trackWithPrefix =
  (prefix: string): TrackEvent =>
  (name, data) =>
    trackMarnfeldEvent(prefix + name, data);

/** Lets one card count its presses under another name on each screen. */
export const ScopedAnalyticsProvider = ({ trackEvent, children }: { trackEvent: TrackEvent; children: ReactNode }) => (
  <Scope.Provider value={trackEvent}>{children}</Scope.Provider>
);

export const useScopedAnalytics = () => useContext(Scope);
