import { Asset } from 'expo-asset';
import { File, Paths } from 'expo-file-system';
import type { FinishedClip, TrackerFile, TrackingOptions } from '../contract';
import { emit, trackingError } from '../events';
import { trackerFiles } from '../trackerFiles';
import type { AppMessage, PageCall, PageMessage } from './messages';

/** A multiple of four, so that each part is base64 by itself. */
const PART_LENGTH = 2 ** 20;
/** A page that hangs says nothing, and would hold up every later start. */
const START_PATIENCE_MILLIS = 60_000;
const PATIENCE_MILLIS = 15_000;
/** An iPhone ends the app whose writing finds no room. */
const LEAST_FREE_BYTES = 10_000_000;

type Clip = { file: File; durationMillis: number; isCutShort: boolean };
type Waiting = { resolve(clip?: FinishedClip): void; reject(error: unknown): void };

const fileOf = async (name: TrackerFile) => {
  const asset = Asset.fromModule(trackerFiles[name]);
  // Android's copy goes with the cache, but counts as there until the app ends.
  if (asset.localUri && !new File(asset.localUri).exists) asset.downloaded = false;
  const { localUri, uri } = await asset.downloadAsync();
  return new File(localUri ?? uri);
};

export type PageLink = ReturnType<typeof createPageLink>;

/** The app's end of the line to the page in one web view. `run` runs a script there. */
export const createPageLink = (run: (script: string) => void) => {
  const waiting = new Map<number, Waiting>();
  let lastId = 0;
  let gone: Error | undefined;
  let clip: Clip | undefined;
  let isStarted = false;

  let onLoaded = () => {};
  const loaded = new Promise<void>((resolve) => {
    onLoaded = resolve;
  });
  let scripted: Promise<void> | undefined;
  const runPageScript = async () => {
    const [script] = await Promise.all([fileOf('page').then((file) => file.text()), loaded]);
    run(`${script};true`);
  };

  const send = (message: AppMessage) => run(`window.hearApp(${JSON.stringify(message)});true`);

  const ask = (call: PageCall) => {
    const id = ++lastId;
    let timer: ReturnType<typeof setTimeout>;
    return new Promise<FinishedClip | undefined>((resolve, reject) => {
      if (gone) throw gone;
      waiting.set(id, { resolve, reject });
      const patience = call.name === 'start' ? START_PATIENCE_MILLIS : PATIENCE_MILLIS;
      timer = setTimeout(() => reject(new Error(`The page did not answer "${call.name}".`)), patience);
      scripted ??= runPageScript();
      scripted.then(() => send({ kind: 'call', id, call })).catch(reject);
    }).finally(() => {
      clearTimeout(timer);
      waiting.delete(id);
    });
  };

  const close = (reason: Error) => {
    gone ??= reason;
    for (const { reject } of waiting.values()) reject(reason);
  };

  /** During a start its rejection tells of the failure, later an event does. */
  const fail = (cause: unknown) => {
    if (gone) return;
    close(new Error(String(cause)));
    if (isStarted) emit(trackingError(cause));
  };

  const sendFile = async (file: TrackerFile) => {
    const base64 = await (await fileOf(file)).base64();
    for (let at = 0; at < base64.length; at += PART_LENGTH) {
      const end = at + PART_LENGTH;
      send({ kind: 'filePart', file, base64: base64.slice(at, end), isLast: end >= base64.length });
    }
  };

  const append = (base64: string, durationMillis: number) => {
    // What follows a missing chunk would spoil the video.
    if (!clip || clip.isCutShort) return;
    try {
      if (Paths.availableDiskSpace < LEAST_FREE_BYTES) throw new Error('The disk is full.');
      clip.file.write(base64, { encoding: 'base64', append: true });
      clip.durationMillis = durationMillis;
    } catch (error) {
      clip.isCutShort = true;
      emit(trackingError(error));
    }
  };

  return {
    onLoaded,
    fail,
    close: () => close(new Error('The camera view is gone.')),
    isTracking: () => isStarted,

    hear: (text: string) => {
      const message: PageMessage = JSON.parse(text);
      if (message.kind === 'event') emit(message.event);
      else if (message.kind === 'chunk') append(message.base64, message.durationMillis);
      else if (message.kind === 'wantsFile') sendFile(message.file).catch(fail);
      else if (message.error) waiting.get(message.id)?.reject(new Error(message.error));
      else waiting.get(message.id)?.resolve(message.clip);
    },

    start: async (options: TrackingOptions) => {
      await ask({ name: 'start', options });
      isStarted = true;
    },

    stop: async () => {
      if (!isStarted) return;
      isStarted = false;
      await ask({ name: 'stop' }).catch((error) => {
        // The camera went with the page.
        if (!gone) throw error;
      });
    },

    startClip: async (uri: string) => {
      const file = new File(uri);
      file.create({ intermediates: true, overwrite: true });
      clip = { file, durationMillis: 0, isCutShort: false };
      await ask({ name: 'startClip' });
    },

    stopClip: async (): Promise<FinishedClip> => {
      const written = clip;
      try {
        const finished = await ask({ name: 'stopClip' });
        if (!finished || written?.isCutShort) throw new Error('The clip could not be written.');
        return finished;
      } catch (error) {
        if (!written?.durationMillis) throw error;
        // The ride so far is in the file, and the server can measure it.
        return { durationMillis: written.durationMillis, metrics: null };
      } finally {
        clip = undefined;
      }
    },
  };
};
