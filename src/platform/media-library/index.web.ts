import { note } from '../browser/journal';
import type { MediaLibrary } from './contract';

/** The browser reads the file some time after the click. */
const KEPT_FOR = 60_000;

export const mediaLibrary: MediaLibrary = {
  freeBytes: () => Number.POSITIVE_INFINITY,
  saveVideo: async (localUri) => {
    const [address = '', name = ''] = localUri.split('#');
    const link = document.createElement('a');
    link.href = address;
    link.download = name.replace(/^file/, 'tovanik-video');
    link.click();
    note('savedVideo', link.download);
    setTimeout(() => URL.revokeObjectURL(address), KEPT_FOR);
    return true;
  },
};
