import { openSound } from '@/platform/sound';
import { getCachedSoundPlayer, getLocalizedSoundPlayer } from './soundPlayers';

jest.mock('@/platform/sound', () => ({ openSound: jest.fn() }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('tells its position while it plays, a last time when it pauses or ends, and the end to the latest caller', () => {
  const opened = Date.now();
  const seconds = () => (Date.now() - opened) / 1000;
  jest.mocked(openSound).mockReturnValue({ play() {}, pause() {}, seek() {}, release() {}, seconds });
  const player = getCachedSoundPlayer('voice.aac');
  const heard: number[] = [];
  player.onProgress = ({ currentTime }) => heard.push(currentTime);
  const [first, latest] = [jest.fn(), jest.fn()];

  player.play(first);
  jest.advanceTimersByTime(700);
  player.pause();
  jest.advanceTimersByTime(1300);
  player.play(latest);
  jest.advanceTimersByTime(200);
  jest.mocked(openSound).mock.lastCall?.[1].onEnd();
  jest.advanceTimersByTime(2000);

  expect(heard).toEqual([0, 0.5, 0.7, 2, 2.2]);
  expect([first.mock.calls, latest.mock.calls]).toEqual([[], [[true]]]);
});

it("plays a cue from its start each time, and leaves the call's audio alone", () => {
  const asked: unknown[] = [];
  jest.mocked(openSound).mockReturnValue({
    play: () => asked.push('play'),
    seek: (seconds) => asked.push(seconds),
    pause() {},
    release() {},
    seconds: () => 0,
  });
  const cue = getLocalizedSoundPlayer('muted.m4a');

  cue.play();
  cue.play();

  expect(asked).toEqual([0, 'play', 0, 'play']);
  expect(jest.mocked(openSound).mock.lastCall?.[2]).toEqual({ isDuringCall: true });
});
