import { isAndroid } from '@/core/settings/platform';
import { fileViewer } from '@/platform/file-viewer';
import { links } from '@/platform/links';

/** A web address opens outside the app, a local file in the phone's viewer. */
export const openFile = (url: string): Promise<void> => {
  if (url.startsWith('http')) return links.open(url);
  return fileViewer.open(isAndroid ? url.replace(/file:\/+/, 'file:///') : url);
};
