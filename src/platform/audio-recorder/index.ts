import { AudioModule, AudioQuality, IOSOutputFormat, type RecordingOptions, setAudioModeAsync } from 'expo-audio';
import { File, Paths } from 'expo-file-system';
import { Platform } from 'react-native';
import { appState } from '../app-state';
import { type AudioRecorder, RECORDING_SETTINGS } from './contract';

export type { Recording } from './contract';

const OPTIONS: RecordingOptions = {
  ...RECORDING_SETTINGS,
  extension: '.aac',
  android: { outputFormat: 'aac_adts', audioEncoder: 'aac' },
  ios: { outputFormat: IOSOutputFormat.MPEG4AAC, audioQuality: AudioQuality.LOW },
  web: {},
};

const fileOf = (fileName: string) => new File(Paths.cache, fileName);

const allowRecording = (allowsRecording: boolean) => setAudioModeAsync({ allowsRecording, playsInSilentMode: true });

const start: AudioRecorder['start'] = async (fileName) => {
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

  let isPaused = false;
  const pause = () => {
    if (recorder.isRecording) recorder.pause();
    isPaused = true;
  };
  // Back in front, the library resumes every paused recording, also one that the person had paused.
  const stopListening = appState.listen((state) => {
    if (state === 'active' && isPaused) pause();
  });

  return {
    seconds: () => recorder.getStatus().durationMillis / 1000,
    pause: async () => pause(),
    resume: async () => {
      if (!recorder.isRecording) recorder.record();
      isPaused = false;
    },
    stop: async () => {
      stopListening();
      try {
        await recorder.stop();
        const url = await written;
        if (!url) throw new Error('Nothing was recorded.');
        await new File(url).move(fileOf(fileName), { overwrite: true });
      } finally {
        await free();
      }
    },
  };
};

export const audioRecorder: AudioRecorder = { start, urlOf: (fileName) => fileOf(fileName).uri };
