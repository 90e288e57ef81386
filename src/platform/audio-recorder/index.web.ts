import { type AudioRecorder, RECORDING_SETTINGS } from './contract';

export type { Recording } from './contract';

/** A browser without an AAC encoder records in its own format. */
const AAC = 'audio/mp4;codecs=mp4a.40.2';

const urls = new Map<string, string>();

const keep = (fileName: string, sound: Blob) => {
  const earlier = urls.get(fileName);
  if (earlier) URL.revokeObjectURL(earlier);
  urls.set(fileName, URL.createObjectURL(sound));
};

const start: AudioRecorder['start'] = async (fileName) => {
  const { sampleRate, numberOfChannels: channelCount, bitRate: audioBitsPerSecond } = RECORDING_SETTINGS;
  const mimeType = MediaRecorder.isTypeSupported(AAC) ? AAC : undefined;
  const microphone = await navigator.mediaDevices.getUserMedia({ audio: { sampleRate, channelCount } });
  const free = () => {
    for (const track of microphone.getTracks()) track.stop();
  };

  const parts: Blob[] = [];
  let recorder: MediaRecorder;
  try {
    recorder = new MediaRecorder(microphone, { mimeType, audioBitsPerSecond });
    recorder.ondataavailable = ({ data }) => parts.push(data);
    recorder.start();
  } catch (error) {
    free();
    throw error;
  }
  // Listened for from the start: an unplugged microphone ends the recording by itself.
  const written = new Promise((resolve) => recorder.addEventListener('stop', resolve));

  let beforePause = 0;
  let since: number | null = performance.now();
  const seconds = () => beforePause + (since === null ? 0 : (performance.now() - since) / 1000);

  return {
    seconds,
    pause: async () => {
      recorder.pause();
      beforePause = seconds();
      since = null;
    },
    resume: async () => {
      recorder.resume();
      since = performance.now();
    },
    stop: async () => {
      recorder.stop();
      await written;
      free();
      const sound = new Blob(parts, { type: parts[0]?.type });
      if (sound.size === 0) throw new Error('Nothing was recorded.');
      keep(fileName, sound);
    },
  };
};

export const audioRecorder: AudioRecorder = { start, urlOf: (fileName) => urls.get(fileName) ?? '' };
