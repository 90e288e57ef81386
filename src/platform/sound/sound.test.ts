type Status = { playing: boolean; isBuffering?: boolean; didJustFinish?: boolean };

const mockPlayer = {
  report: (_: Status) => {},
  addListener: (_: string, report: (status: Status) => void) => Object.assign(mockPlayer, { report }),
  play: jest.fn(),
  pause: jest.fn(),
};
jest.mock('expo-audio', () => ({ createAudioPlayer: () => mockPlayer, setAudioModeAsync: async () => {} }));

const { openSound } = jest.requireActual<typeof import('.')>('./index.ts');

it('tells once of a call that silences the sound, and keeps the library from resuming it afterwards', () => {
  const [onEnd, onInterrupted, onError] = [jest.fn(), jest.fn(), jest.fn()];
  const sound = openSound('voice.aac', { onEnd, onInterrupted, onError });
  const report = (...statuses: Status[]) => {
    for (const status of statuses) mockPlayer.report(status);
  };

  sound.play();
  report({ playing: false }, { playing: true }, { playing: false, isBuffering: true }, { playing: true });
  sound.pause();
  report({ playing: false });
  sound.play();
  report({ playing: true }, { playing: false, didJustFinish: true });
  expect([onInterrupted.mock.calls.length, onEnd.mock.calls.length]).toEqual([0, 1]);

  sound.play();
  report({ playing: true }, { playing: false }, { playing: false });
  expect(onInterrupted).toHaveBeenCalledTimes(1);
  mockPlayer.pause.mockClear();
  report({ playing: true });
  expect(mockPlayer.pause).toHaveBeenCalledTimes(1);
});

it('counts a sound as silenced that an iPhone refuses to play during a call', () => {
  const refusal = new Error('Session activation failed');
  mockPlayer.play.mockImplementationOnce(() => {
    throw refusal;
  });
  const [onEnd, onInterrupted, onError] = [jest.fn(), jest.fn(), jest.fn()];
  openSound('voice.aac', { onEnd, onInterrupted, onError }).play();
  expect([onInterrupted.mock.calls, onError.mock.calls]).toEqual([[[]], [[refusal]]]);
});
