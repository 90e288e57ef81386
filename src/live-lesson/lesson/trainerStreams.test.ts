import { streamPropertiesOf } from './trainerStreams';

const SCREEN = { width: 390, height: 844 };
const stream = (streamId: string, name: string, width = 0, height = 0) => ({
  streamId,
  name,
  width,
  height,
  hasVideo: true,
});

it.each([
  [true, ['rider', 'new']],
  [false, ['filmer', 'new']],
])("hears the other phone and the trainer's newest stream, and sees only that (filming: %s)", (filmerMode, heard) => {
  const streams = [
    stream('old', 'trainerStream'),
    stream('rider', 'riderStream'),
    stream('filmer', 'filmerStream'),
    stream('new', 'trainerStream'),
    stream('stranger', 'other'),
  ];
  const entries = Object.entries(streamPropertiesOf(streams, filmerMode, SCREEN));
  expect(entries.filter(([, one]) => one.subscribeToAudio).map(([id]) => id)).toEqual(heard);
  expect(entries.filter(([, one]) => one.subscribeToVideo || one.style.width > 0).map(([id]) => id)).toEqual(['new']);
});

it.each([
  [1280, 720, { width: 390, height: 219.375 }],
  [480, 640, { width: 633, height: 844 }],
  [1280, 0, SCREEN],
])('fits a picture of %i by %i to the screen', (width, height, size) => {
  expect(streamPropertiesOf([stream('s', 'trainerStream', width, height)], true, SCREEN).s?.style).toEqual(size);
});
