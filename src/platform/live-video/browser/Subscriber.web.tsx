import { useEffect, useState } from 'react';
import type { StreamProperties, SubscriberEventHandlers, SubscriberProps } from '../contract';
import { useNewest } from '../useNewest';
import { MediaView, Speaker } from './MediaView.web';
import { errorEventOf, type Kind, subscribe } from './peers.web';
import type { RoomStream } from './room.web';
import { useRoom } from './Session.web';

const STATS_INTERVAL_MS = 1000;
const RETRY_PAUSE_MS = 2000;

const MEASURED_ONLY: StreamProperties = {
  subscribeToAudio: true,
  subscribeToVideo: true,
  style: { width: 0, height: 0 },
};

export const Subscriber = ({ streamProperties, subscribeToSelf, eventHandlers = {} }: SubscriberProps) => {
  const { ownId, streams } = useRoom();
  return streams.map((stream) => {
    const isOwn = stream.connectionId === ownId;
    const properties = isOwn ? subscribeToSelf && MEASURED_ONLY : streamProperties?.[stream.streamId];
    if (!properties || !(properties.subscribeToAudio || properties.subscribeToVideo)) return null;
    return <Subscription key={stream.streamId} {...{ stream, properties, eventHandlers, isOwn }} />;
  });
};

type Props = {
  stream: RoomStream;
  properties: StreamProperties;
  eventHandlers: SubscriberEventHandlers;
  isOwn: boolean;
};

const Subscription = ({ stream, properties, eventHandlers, isOwn }: Props) => {
  const { subscribeToAudio, subscribeToVideo, style } = properties;
  const { room } = useRoom();
  const newest = useNewest(eventHandlers);
  const [media, setMedia] = useState<MediaStream>();

  useEffect(() => {
    const kinds = (['audio', 'video'] as Kind[]).filter((kind) =>
      kind === 'audio' ? subscribeToAudio : subscribeToVideo,
    );
    let retry: ReturnType<typeof setTimeout> | undefined;
    const begin = () => {
      const begun = subscribe(room, stream, kinds, (error) => {
        newest.current.error?.(errorEventOf(error));
        begun.close();
        retry = setTimeout(() => {
          subscription = begin();
        }, RETRY_PAUSE_MS);
      });
      setMedia(begun.media);
      return begun;
    };
    let subscription = begin();
    const measuring = setInterval(() => {
      if (newest.current.audioNetworkStats || newest.current.videoNetworkStats) subscription.measure(newest.current);
    }, STATS_INTERVAL_MS);
    return () => {
      clearTimeout(retry);
      clearInterval(measuring);
      subscription.close();
    };
  }, [room, stream, subscribeToAudio, subscribeToVideo, newest]);

  const { streamId } = stream;
  useEffect(
    () =>
      room.listen((told) => {
        if (told?.event !== 'streamChanged' || told.stream.streamId !== streamId) return;
        newest.current[told.stream.hasVideo ? 'videoEnabled' : 'videoDisabled']?.({ streamId, reason: 'publishVideo' });
      }),
    [room, streamId, newest],
  );

  // A video element holds the sound back until a first picture has come, which may be never.
  return (
    <>
      {subscribeToVideo && <MediaView media={media} style={style} />}
      {subscribeToAudio && <Speaker media={media} isSilent={isOwn} />}
    </>
  );
};
