import { OTPublisher, OTSession, type OTSessionEventHandlers, OTSubscriber } from 'opentok-react-native';
import { createContext, useContext, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { PublisherProps, SessionProps, SubscriberProps } from './contract';
import { nativeSessions } from './nativeSessions';
import { audioStatsOf, videoStatsOf } from './nativeStats';
import { useNewest } from './useNewest';
import { withRetries } from './withRetries';

export type * from './contract';

const HasConnected = createContext(false);

export const Session = ({ apiKey, sessionId, token, eventHandlers, style, children }: SessionProps) => {
  const newest = useNewest(eventHandlers);
  const [sdkHandlers, setSdkHandlers] = useState<OTSessionEventHandlers>();
  const [hasConnected, setHasConnected] = useState(false);

  useEffect(() => {
    // The package goes on calling the handlers of a session that is gone.
    let isOpen = true;
    const heard = () => (isOpen ? newest.current : undefined);
    const leave = nativeSessions.enter(sessionId, {
      onFree: () =>
        setSdkHandlers({
          connectionCreated: (connection) => heard()?.connectionCreated?.(connection),
          connectionDestroyed: (connection) => heard()?.connectionDestroyed?.(connection),
          streamCreated: (stream) => heard()?.streamCreated?.(stream),
        }),
      onChange: (event) => {
        if (event === 'sessionConnected') setHasConnected(true);
        heard()?.[event]?.();
      },
    });
    return () => {
      isOpen = false;
      leave();
    };
  }, [sessionId, newest]);

  if (!sdkHandlers) return <View style={style} />;
  return (
    <OTSession {...{ apiKey, sessionId, token, style }} options={{ useTextureViews: true }} eventHandlers={sdkHandlers}>
      <HasConnected value={hasConnected}>{children}</HasConnected>
    </OTSession>
  );
};

export const Publisher = withRetries(({ properties, eventHandlers, style }: PublisherProps) => {
  // Drawn earlier, the package's publisher would publish once for every session that has had this id.
  if (!useContext(HasConnected)) return <View style={style} />;
  const { audioFallbackEnabled = true, videoTrack = true, publishAudio = true, ...rest } = properties;
  return (
    <OTPublisher
      style={style}
      properties={{
        ...rest,
        videoTrack,
        publishVideo: videoTrack,
        audioTrack: true,
        publishAudio,
        audioFallback: { publisher: false, subscriber: audioFallbackEnabled },
      }}
      eventHandlers={{
        audioLevel: ({ audioLevel }) => eventHandlers?.audioLevel?.(audioLevel),
        error: eventHandlers?.error,
        otrnError: eventHandlers?.otrnError,
      }}
    />
  );
});

export const Subscriber = ({ streamProperties = {}, subscribeToSelf = false, eventHandlers }: SubscriberProps) => (
  <OTSubscriber
    subscribeToSelf={subscribeToSelf}
    // The package rewrites what it is given, and compares it with what it was given before.
    streamProperties={Object.fromEntries(Object.entries(streamProperties).map(([id, own]) => [id, { ...own }]))}
    properties={{
      subscribeToAudio: subscribeToSelf,
      subscribeToVideo: subscribeToSelf,
      ...(subscribeToSelf && { audioVolume: 0 }),
    }}
    style={styles.unseen}
    eventHandlers={{
      audioNetworkStats: (event) => eventHandlers?.audioNetworkStats?.({ audioStats: audioStatsOf(event) }),
      videoNetworkStats: (event) => eventHandlers?.videoNetworkStats?.({ videoStats: videoStatsOf(event) }),
      videoDisabled: ({ stream, reason }) => eventHandlers?.videoDisabled?.({ streamId: stream.streamId, reason }),
      videoEnabled: ({ stream, reason }) => eventHandlers?.videoEnabled?.({ streamId: stream.streamId, reason }),
      error: eventHandlers?.error,
      otrnError: eventHandlers?.otrnError,
    }}
  />
);

const styles = StyleSheet.create({ unseen: { width: 0, height: 0 } });
