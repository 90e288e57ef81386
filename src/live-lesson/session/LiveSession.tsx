import { settings } from '@/core/settings';
import { Session, type SessionProps } from '@/platform/live-video';
import type { LiveSessionState } from './useLiveSession';

type Props = Omit<SessionProps, 'apiKey' | 'eventHandlers'> & { session: LiveSessionState };

/** Holds a `Publisher` and a `Subscriber`. Camera and microphone go off with it. */
export const LiveSession = ({ session, ...props }: Props) => (
  <Session
    key={`${session.restarts} ${props.token}`}
    apiKey={settings.openTokApiKey}
    eventHandlers={session.eventHandlers}
    {...props}
  />
);
