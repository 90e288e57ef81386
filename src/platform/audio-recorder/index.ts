import { AudioModule, AudioQuality, IOSOutputFormat, type RecordingOptions, setAudioModeAsync } from 'expo-audio';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { type AudioRecorder, RECORDING_SETTINGS } from './contract';

export type { Recording } from './contract';

const OPTIONS: RecordingOptions = {
  ...RECORDING_SETTINGS,
  extension: '.aac',
  android: { outputFormat: 'aac_adts', audioEncoder: 'aac' },
  ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW },
  web: {},
};

const WATCH_INTERVAL_MS = 100;
const LONGEST_WAIT_FOR_REPORT_MS = 2000;

const fileOf = (fileName: string) => new File(Paths.cache, fileName);

const allowRecording = (allowsRecording: boolean) => setAudioModeAsync({ allowsRecording, playsInSilentMode: true });

const start: AudioRecorder['start'] = async (fileName, onInterrupted) => {
  // Unlike `prepareToRecordAsync`, the constructor doesn't pick its platform's options by itself.
  const recorder = new AudioModule.AudioRecorder({
    ...OPTIONS,
    ...(Platform.OS === 'ios' ? OPTIONS.ios : OPTIONS.android),
  });
  const free = () => {
    recorder.release();
    return allowRecording(false);
  };
  try {
    await allowRecording(true);
    await recorder.prepareToRecordAsync(OPTIONS);
    recorder.record();
  } catch (error) {
    await free();
    throw error;
  }

  // Listened for from the start: the phone may end a recording by itself.
  const written = new Promise<string | null>((resolve) => {
    recorder.addListener('recordingStatusUpdate', ({ isFinished, hasError, url }) => {
      if (isFinished || hasError) resolve(hasError ? null : url);
    });
  });

  // An iPhone reports no end of a recording that a call has cut off, though its file is whole.
  const fileAfterStop = () => {
    const { uri } = recorder;
    return Promise.race([
      written,
      new Promise<string>((resolve) => setTimeout(resolve, LONGEST_WAIT_FOR_REPORT_MS, uri)),
    ]);
  };

  let isPaused = false;
  // After a call the library may still count as recording what has stopped, and resumes only what it counts as paused.
  const pause = () => {
    if (recorder.getStatus().isRecording) recorder.pause();
    isPaused = true;
  };
  // Without a word the library pauses for a call or another app, and afterwards resumes even what the person had paused.
  const watch = setInterval(() => {
    if (isPaused) return pause();
    if (recorder.isRecording) return;
    pause();
    onInterrupted();
  }, WATCH_INTERVAL_MS);

  return {
    seconds: () => recorder.getStatus().durationMillis / 1000,
    pause: async () => pause(),
    resume: async () => {
      if (!recorder.isRecording) recorder.record();
      isPaused = false;
    },
    stop: async () => {
      clearInterval(watch);
      try {
        await recorder.stop();
        const url = await fileAfterStop();
        if (!url) throw new Error('Nothing was recorded.');
        await new File(url).move(fileOf(fileName), { overwrite: true });
      } finally {
        await free();
      }
    },
  };
};

export const audioRecorder: AudioRecorder = { start, urlOf: (fileName) => fileOf(fileName).uri };
