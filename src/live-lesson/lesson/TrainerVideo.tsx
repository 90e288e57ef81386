import { useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from '@/core/theme';
import { CachedImage } from '@/platform/cached-image';
import { type LiveStream, Subscriber, type VideoSwitchEvent } from '@/platform/live-video';
import { useAppSelector } from '@/state/hooks';
import type { LiveSessionState } from '../session/useLiveSession';
import { newestTrainerStream, streamPropertiesOf } from './trainerStreams';

/** The trainer's own doing, as an Android phone and an iPhone name it. A poor connection gives other reasons. */
const CAMERA_REASONS = ['publishVideo', 'PublisherPropertyChanged'];

type Props = { session: LiveSessionState; hidden?: boolean; filmerMode?: boolean };

export const TrainerVideo = ({ session, hidden = false, filmerMode = false }: Props) => {
  const { addSessionEventHandler, removeSessionEventHandler } = session;
  const trainer = useAppSelector(({ training }) => training.trainer);
  const screen = useWindowDimensions();
  const [streams, setStreams] = useState<LiveStream[]>([]);

  useEffect(() => {
    addSessionEventHandler('streamCreated', (stream) =>
      setStreams((before) => [...before.filter(({ streamId }) => streamId !== stream.streamId), stream]),
    );
    return () => removeSessionEventHandler('streamCreated');
  }, [addSessionEventHandler, removeSessionEventHandler]);

  const switchVideo = ({ streamId, reason }: VideoSwitchEvent, hasVideo: boolean) => {
    if (!CAMERA_REASONS.includes(reason)) return;
    setStreams((before) => before.map((stream) => (stream.streamId === streamId ? { ...stream, hasVideo } : stream)));
  };

  return (
    <View style={[styles.box, hidden ? styles.hidden : styles.shown]} aria-hidden={hidden}>
      <Subscriber
        streamProperties={streamPropertiesOf(streams, filmerMode, screen)}
        eventHandlers={{
          videoDisabled: (event) => switchVideo(event, false),
          videoEnabled: (event) => switchVideo(event, true),
        }}
      />
      {trainer && !newestTrainerStream(streams)?.hasVideo && (
        <View style={styles.cover}>
          {!!trainer.photo && (
            <CachedImage
              source={{ uri: trainer.photo }}
              resizeMode="contain"
              accessibilityLabel={trainer.name}
              style={styles.shown}
            />
          )}
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  shown: { flex: 1 },
  hidden: { width: 0, height: 0 },
  cover: { ...StyleSheet.absoluteFill, backgroundColor: colors.black },
});
