import { useCallback, useEffect, useState } from 'react';
import { UserRole } from '@/core/settings';
import type { LiveStream, SessionEventHandlers } from '@/platform/live-video';
import { useAppDispatch } from '@/state/hooks';
import { type LiveConnectionData, userConnected, userDisconnected } from '@/state/live-lesson';

type ConnectionStatus = 'connecting' | 'connected' | 'reconnecting' | 'disconnected';

type ChildHandlers = { streamCreated?: (stream: LiveStream) => void };

const userOf = (data = ''): LiveConnectionData | null => {
  try {
    const user = JSON.parse(data);
    return Object.values(UserRole).includes(user?.type) ? user : null;
  } catch {
    return null;
  }
};

/** What a screen knows of its session, which `LiveSession` draws. It outlasts restarts. */
export const useLiveSession = () => {
  const dispatch = useAppDispatch();
  const [status, setStatus] = useState<ConnectionStatus>('connecting');
  const [restarts, setRestarts] = useState(0);
  const [isAlone, setIsAlone] = useState(true);

  const [{ forgetOthers, ...handlerTable }] = useState(() => {
    const others = new Map<string, LiveConnectionData | null>();
    const children: ChildHandlers = {};
    const forget = (connectionId: string) => {
      const user = others.get(connectionId);
      others.delete(connectionId);
      if (user) dispatch(userDisconnected(user));
      // A trainer who lost the network is back before his old connection has timed out.
      for (const other of others.values()) if (other) dispatch(userConnected(other));
      setIsAlone(others.size === 0);
    };
    const eventHandlers: SessionEventHandlers = {
      sessionConnected: () => setStatus('connected'),
      sessionReconnected: () => setStatus('connected'),
      sessionReconnecting: () => setStatus('reconnecting'),
      sessionDisconnected: () => setStatus('disconnected'),
      connectionCreated: ({ connectionId, data }) => {
        const user = userOf(data);
        others.set(connectionId, user);
        if (user) dispatch(userConnected(user));
        setIsAlone(false);
      },
      connectionDestroyed: ({ connectionId }) => forget(connectionId),
      streamCreated: (stream) => children.streamCreated?.(stream),
    };
    return {
      eventHandlers,
      addSessionEventHandler: (name: keyof ChildHandlers, handler: ChildHandlers[typeof name]) => {
        children[name] = handler;
      },
      removeSessionEventHandler: (name: keyof ChildHandlers) => {
        delete children[name];
      },
      forgetOthers: () => {
        for (const connectionId of others.keys()) forget(connectionId);
      },
    };
  });

  useEffect(() => forgetOthers, [forgetOthers]);

  /** Builds the session anew, with the same id and token. The status stays until the new one reports. */
  const restart = useCallback(() => {
    forgetOthers();
    setRestarts((before) => before + 1);
  }, [forgetOthers]);

  /** For a screen that takes its session down and will draw it again. */
  const suspend = useCallback(() => {
    forgetOthers();
    setStatus('connecting');
  }, [forgetOthers]);

  return { status, setStatus, restarts, restart, suspend, isAlone, ...handlerTable };
};

export type LiveSessionState = ReturnType<typeof useLiveSession>;
