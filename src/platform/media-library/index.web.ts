import { note } from '../browser/journal';
import type { MediaLibrary } from './contract';

/** The browser reads the file some time after the click. */
const KEPT_FOR = 60_000;

const saveAs = (fileName: string, noted: string) => async (localUri: string) => {
  const [address = '', name = ''] = localUri.split('#');
  const link = document.createElement('a');
  link.href = address;
  link.download = name.replace(/^file/, fileName);
  link.click();
  note(noted, link.download);
  setTimeout(() => URL.revokeObjectURL(address), KEPT_FOR);
  return true;
};

export const mediaLibrary: MediaLibrary = {
  freeBytes: async () => Number.POSITIVE_INFINITY,
  saveVideo: saveAs('tovanik-video', 'savedVideo'),
  savePhoto: saveAs('tovanik-picture', 'savedPhoto'),
};
