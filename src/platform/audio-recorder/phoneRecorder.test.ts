/** As on an iPhone: what the library believes and what the microphone does can differ. */
const mockPhone = { believes: 'prepared', isMicrophoneOpen: false, moved: jest.fn() };

const mockRecord = () => {
  if (mockPhone.believes !== 'recording') Object.assign(mockPhone, { believes: 'recording', isMicrophoneOpen: true });
};

jest.mock('expo-audio', () => ({
  AudioQuality: {},
  IOSOutputFormat: {},
  setAudioModeAsync: async () => {},
  AudioModule: {
    AudioRecorder: class {
      uri = 'file:///recording.aac';
      get isRecording() {
        return mockPhone.isMicrophoneOpen;
      }
      getStatus = () => ({ isRecording: mockPhone.believes === 'recording' });
      prepareToRecordAsync = async () => Object.assign(mockPhone, { believes: 'prepared' });
      record = mockRecord;
      pause = () => Object.assign(mockPhone, { believes: 'paused', isMicrophoneOpen: false });
      stop = async () => {};
      addListener() {}
      release() {}
    },
  },
}));
jest.mock('expo-file-system', () => ({
  Paths: {},
  File: function File(uri: string) {
    return { move: () => mockPhone.moved(uri) };
  },
}));

const { audioRecorder } = jest.requireActual<typeof import('.')>('./index.ts');

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.clearAllTimers());

it('tells of a call that takes the microphone, and goes on when asked to', async () => {
  const onInterrupted = jest.fn();
  const recording = await audioRecorder.start('a.aac', onInterrupted);
  jest.advanceTimersByTime(1000);
  expect(onInterrupted).not.toHaveBeenCalled();

  mockPhone.isMicrophoneOpen = false;
  jest.advanceTimersByTime(1000);
  expect(onInterrupted).toHaveBeenCalledTimes(1);
  await recording.resume();
  expect(mockPhone.isMicrophoneOpen).toBe(true);
});

it('closes a microphone that the library opens during a pause', async () => {
  const recording = await audioRecorder.start('a.aac', jest.fn());
  await recording.pause();
  mockRecord();
  jest.advanceTimersByTime(200);
  expect(mockPhone.isMicrophoneOpen).toBe(false);
});

it('keeps a recording whose end the phone never reports', async () => {
  const recording = await audioRecorder.start('a.aac', jest.fn());
  await Promise.all([recording.stop(), jest.advanceTimersByTimeAsync(5000)]);
  expect(mockPhone.moved).toHaveBeenCalledWith('file:///recording.aac');
});
