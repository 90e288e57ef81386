import { createElement, useEffect, useRef } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const usePlaying = (media: MediaStream | undefined, kind: 'audio' | 'video') => {
  const element = useRef<HTMLMediaElement>(null);
  useEffect(() => {
    const tracks = media?.getTracks().filter((track) => track.kind === kind);
    if (element.current) element.current.srcObject = tracks ? new MediaStream(tracks) : null;
  }, [media, kind]);
  return element;
};

type Props = { media?: MediaStream; isMirrored?: boolean; style?: StyleProp<ViewStyle> };

export const MediaView = ({ media, isMirrored = false, style }: Props) => {
  const ref = usePlaying(media, 'video');
  const transform = isMirrored ? 'scaleX(-1)' : undefined;
  return (
    <View style={style} aria-hidden>
      {createElement('video', {
        ref,
        autoPlay: true,
        playsInline: true,
        muted: true,
        style: { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover', transform },
      })}
    </View>
  );
};

export const Speaker = ({ media, isSilent }: { media?: MediaStream; isSilent: boolean }) =>
  createElement('audio', { ref: usePlaying(media, 'audio'), autoPlay: true, muted: isSilent });
