import type { LiveStream, StreamProperties } from '@/platform/live-video';
import type { Size } from '@/platform/window';
import { StreamName } from '@/state/live-lesson';

const NO_SIZE = { width: 0, height: 0 };

const sizeOn = ({ width, height }: Size, screen: Size): Size => {
  if (width === 0 || height === 0) return { width: screen.width, height: screen.height };
  return width > height
    ? { width: screen.width, height: (screen.width * height) / width }
    : { width: (screen.height * width) / height, height: screen.height };
};

export const newestTrainerStream = (streams: LiveStream[]) =>
  streams.findLast(({ name }) => name === StreamName.trainer);

/** The newest of the trainer's streams is seen and heard, the rider's other phone is heard. */
export const streamPropertiesOf = (streams: LiveStream[], filmerMode: boolean, screen: Size) => {
  const shown = newestTrainerStream(streams);
  const otherPhone = filmerMode ? StreamName.rider : StreamName.filmer;
  const propertiesOf = (stream: LiveStream): StreamProperties =>
    stream === shown
      ? { subscribeToAudio: true, subscribeToVideo: true, style: sizeOn(stream, screen) }
      : { subscribeToAudio: stream.name === otherPhone, subscribeToVideo: false, style: NO_SIZE };
  return Object.fromEntries(streams.map((stream) => [stream.streamId, propertiesOf(stream)]));
};
