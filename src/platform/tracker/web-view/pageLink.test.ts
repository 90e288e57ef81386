import { MarnfeldEventEmitter } from '../events';
import type { AppMessage, PageMessage } from './messages';
import { createPageLink } from './pageLink';

const mockDisk = { clip: '', isFull: false, model: 'A'.repeat(2 ** 21 + 4), hasCopies: false };
const mockAsset = {
  localUri: null as string | null,
  downloaded: false,
  downloadAsync: async () => {
    if (!mockAsset.downloaded) mockDisk.hasCopies = true;
    return Object.assign(mockAsset, { localUri: 'file:///copy', downloaded: true });
  },
};
jest.mock('expo-asset', () => ({ Asset: { fromModule: () => mockAsset } }));
jest.mock('expo-file-system', () => ({
  Paths: {
    get availableDiskSpace() {
      return mockDisk.isFull ? 4096 : 10 ** 9;
    },
  },
  File: class {
    get exists() {
      return mockDisk.hasCopies;
    }
    text = async () => {
      if (!mockDisk.hasCopies) throw new Error('No such file');
      return '';
    };
    base64 = async () => mockDisk.model;
    create = () => Object.assign(mockDisk, { clip: '', isFull: false });
    write = (base64: string) => {
      mockDisk.clip += base64;
    };
  },
}));

const options = { trackingMode: 'rider', isColoredPreview: true } as const;
const errors = jest.fn();
MarnfeldEventEmitter.addListener('trackingError', errors);

beforeEach(() => {
  jest.useFakeTimers();
  errors.mockClear();
});
afterEach(() => jest.useRealTimers());

const openPage = ({ isAnswering = true } = {}) => {
  const heard: AppMessage[] = [];
  const tell = (message: PageMessage) => link.hear(JSON.stringify(message));
  const hearApp = (message: AppMessage) => {
    heard.push(message);
    if (message.kind !== 'call' || !isAnswering) return;
    tell({ kind: 'answer', id: message.id, clip: { durationMillis: 2500, metrics: null } });
  };
  const link = createPageLink((script) => new Function('window', script)({ hearApp }));
  link.onLoaded();
  const chunk = (base64: string, durationMillis: number) => tell({ kind: 'chunk', base64, durationMillis });
  return { link, heard, tell, chunk };
};

const record = async () => {
  const page = openPage();
  await page.link.start(options);
  await page.link.startClip('file:///clip.mp4');
  page.chunk('AAAA', 1000);
  return page;
};

it('starts again after the cache was cleared', async () => {
  await openPage().link.start(options);
  mockDisk.hasCopies = false;
  await expect(openPage().link.start(options)).resolves.toBeUndefined();
});

it('hands a large file over in parts', async () => {
  const { heard, tell } = openPage();
  tell({ kind: 'wantsFile', file: 'pose-weights' });
  await jest.advanceTimersByTimeAsync(0);
  const parts = heard.filter((message) => message.kind === 'filePart');
  expect(parts.map(({ isLast }) => isLast)).toEqual([false, false, true]);
  expect(parts.map(({ base64 }) => base64).join('') === mockDisk.model).toBe(true);
});

it('writes the chunks of a clip in order', async () => {
  const { link, chunk } = await record();
  chunk('BBBB', 2000);
  expect(await link.stopClip()).toMatchObject({ durationMillis: 2500 });
  expect(mockDisk.clip).toBe('AAAABBBB');
});

it('keeps the clip so far when the system ends the page, and still stops', async () => {
  const { link } = await record();
  link.fail('ended');
  expect(errors).toHaveBeenCalledTimes(1);
  expect(await link.stopClip()).toEqual({ durationMillis: 1000, metrics: null });
  await expect(link.stop()).resolves.toBeUndefined();
});

it('leaves no hole in a clip when the disk was full for a moment', async () => {
  const { link, chunk } = await record();
  mockDisk.isFull = true;
  chunk('BBBB', 2000);
  mockDisk.isFull = false;
  chunk('CCCC', 3000);
  expect(errors).toHaveBeenCalledTimes(1);
  expect([await link.stopClip(), mockDisk.clip]).toEqual([{ durationMillis: 1000, metrics: null }, 'AAAA']);
});

it('rejects a start when the view goes or the page hangs', async () => {
  const left = openPage({ isAnswering: false }).link;
  const starting = left.start(options);
  left.close();
  await expect(starting).rejects.toThrow('gone');

  const hanging = expect(openPage({ isAnswering: false }).link.start(options)).rejects.toThrow('did not answer');
  await jest.advanceTimersByTimeAsync(60_000);
  await hanging;
  expect(errors).not.toHaveBeenCalled();
});
