// Runs inside the phone's web view; bundled by `scripts/steps/prepareTracker.mjs`. Only text crosses to the app.
import type { TrackerFile } from '../contract';
import { createMeasuringPage } from '../page/measuringPage';
import type { AppMessage, PageCall, PageMessage } from './messages';

declare const ReactNativeWebView: { postMessage(text: string): void };

const tell = (message: PageMessage) => ReactNativeWebView.postMessage(JSON.stringify(message));

const fromBase64 = (base64: string) => {
  const text = atob(base64);
  const bytes = new Uint8Array(text.length);
  for (let at = 0; at < text.length; at++) bytes[at] = text.charCodeAt(at);
  return bytes;
};

const toBase64 = (blob: Blob) =>
  new Promise<string>((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result).split('base64,')[1] ?? '');
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(blob);
  });

/** Kept, so that a start after a while in the background needn't wait for them again. */
const files = new Map<TrackerFile, Promise<ArrayBuffer>>();
const arriving = new Map<TrackerFile, { parts: BlobPart[]; done(file: Promise<ArrayBuffer>): void }>();

const readFile = (file: TrackerFile) => {
  const reading =
    files.get(file) ??
    new Promise<ArrayBuffer>((done) => {
      arriving.set(file, { parts: [], done });
      tell({ kind: 'wantsFile', file });
    });
  files.set(file, reading);
  return reading;
};

const page = createMeasuringPage({ readFile, emit: (event) => tell({ kind: 'event', event }) });
document.body.append(page.element);

const carryOut = async (call: PageCall) => {
  if (call.name === 'stopClip') return page.stopClip();
  if (call.name === 'start') await page.start(call.options);
  else if (call.name === 'stop') await page.stop();
  else {
    await page.startClip(async (chunk, durationMillis) =>
      tell({ kind: 'chunk', base64: await toBase64(chunk), durationMillis }),
    );
  }
  return undefined;
};

const hearApp = (message: AppMessage) => {
  if (message.kind === 'call') {
    const { id, call } = message;
    carryOut(call).then(
      (clip) => tell({ kind: 'answer', id, clip }),
      (error) => tell({ kind: 'answer', id, error: String(error) }),
    );
    return;
  }
  const file = arriving.get(message.file);
  file?.parts.push(fromBase64(message.base64));
  if (!message.isLast) return;
  file?.done(new Blob(file.parts).arrayBuffer());
  arriving.delete(message.file);
};

Object.assign(window, { hearApp });
