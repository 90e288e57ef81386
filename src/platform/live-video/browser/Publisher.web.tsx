import { useEffect, useMemo, useRef, useState } from 'react';
import type { PublisherProps } from '../contract';
import { useNewest } from '../useNewest';
import { MediaView } from './MediaView.web';
import { errorEventOf, serveSubscribers } from './peers.web';
import { useRoom } from './Session.web';

const LEVEL_INTERVAL_MS = 50;

const stop = (media: MediaStream) => {
  for (const track of media.getTracks()) track.stop();
};

/** The device is on from when the browser hands it over until it is no longer wanted, even if that came first. */
const useDevice = (wanted: MediaStreamConstraints | null, onError: (error: unknown) => void) => {
  const [media, setMedia] = useState<MediaStream>();
  const fail = useNewest(onError);
  useEffect(() => {
    if (!wanted) return;
    let isWanted = true;
    let opened: MediaStream | undefined;
    const open = async () => {
      opened = await navigator.mediaDevices.getUserMedia(wanted);
      if (!isWanted) return stop(opened);
      for (const track of opened.getTracks()) track.onended = () => fail.current(new Error('The device is gone.'));
      setMedia(opened);
    };
    open().catch((error) => isWanted && fail.current(error));
    return () => {
      isWanted = false;
      if (opened) stop(opened);
    };
  }, [wanted, fail]);
  return media;
};

const useAudioLevel = (microphone: MediaStream | undefined, onLevel?: (level: number) => void) => {
  const tell = useNewest(onLevel);
  const isWanted = onLevel !== undefined;
  useEffect(() => {
    if (!microphone || !isWanted) return;
    const context = new AudioContext();
    const analyser = context.createAnalyser();
    context.createMediaStreamSource(microphone).connect(analyser);
    const samples = new Float32Array(analyser.fftSize);
    const timer = setInterval(() => {
      analyser.getFloatTimeDomainData(samples);
      tell.current?.(Math.min(Math.max(...samples.map(Math.abs)), 1));
    }, LEVEL_INTERVAL_MS);
    return () => {
      clearInterval(timer);
      context.close().catch(reportError);
    };
  }, [microphone, isWanted, tell]);
};

const MICROPHONE = { audio: true };

export const BrowserPublisher = ({ properties, eventHandlers, style }: PublisherProps) => {
  const { name = '', videoTrack = true, cameraPosition = 'front', publishAudio = true } = properties;
  const { resolution = '640x480', frameRate } = properties;
  const { room, ownId } = useRoom();
  const fail = (error: unknown) => eventHandlers?.error?.(errorEventOf(error));

  const wantedCamera = useMemo(() => {
    const [width, height] = resolution.split('x').map(Number);
    const facingMode = cameraPosition === 'front' ? 'user' : 'environment';
    return videoTrack ? { video: { width, height, frameRate, facingMode } } : null;
  }, [videoTrack, cameraPosition, resolution, frameRate]);
  const camera = useDevice(wantedCamera, fail);
  const microphone = useDevice(MICROPHONE, fail);
  const [audio] = microphone?.getTracks() ?? [];
  const [video] = camera?.getTracks() ?? [];
  useAudioLevel(microphone, eventHandlers?.audioLevel);

  useEffect(() => {
    if (audio) audio.enabled = publishAudio;
  }, [audio, publishAudio]);

  const newest = useNewest({ audio, video, fail });
  const serving = useRef<ReturnType<typeof serveSubscribers>>(undefined);
  const canPublish = ownId !== null && audio !== undefined && (video !== undefined || !videoTrack);
  useEffect(() => {
    if (!canPublish) return;
    const server = serveSubscribers(
      room,
      () => newest.current,
      (error) => newest.current.fail(error),
    );
    serving.current = server;
    const { width = 0, height = 0 } = newest.current.video?.getSettings() ?? {};
    room.send({ do: 'publish', name, width, height, hasVideo: videoTrack });
    return () => {
      server.close();
      room.send({ do: 'unpublish' });
    };
  }, [room, canPublish, name, videoTrack, newest]);

  useEffect(() => {
    if (video) serving.current?.changeTracks();
  }, [video]);

  return <MediaView media={camera} isMirrored={cameraPosition === 'front'} style={style} />;
};
