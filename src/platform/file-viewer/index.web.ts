import { note } from '../browser/journal';

export const fileViewer = {
  open: async (fileUrl: string): Promise<void> => {
    note('openedFile', fileUrl);
    if (!window.open(fileUrl, '_blank')) throw new Error('The browser opened no window for the file.');
  },
};
