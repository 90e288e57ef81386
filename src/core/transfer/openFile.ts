import { openLink } from '@/core/openLink';
import { isAndroid } from '@/core/settings/platform';
import { fileViewer } from '@/platform/file-viewer';

const LOCAL = /^(file:|content:|blob:|\/(?!\/))/;

/** A web address opens outside the app, a local file in the phone's viewer. */
export const openFile = (url: string): Promise<void> => {
  if (!LOCAL.test(url)) return openLink(url);
  return fileViewer.open(isAndroid ? url.replace(/file:\/+/, 'file:///') : url);
};
