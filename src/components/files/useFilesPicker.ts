import { useMemo } from 'react';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { useFileHolder } from '@/components/hooks/useFileHolder';
import { oneAtATime, sleep } from '@/core/events';
import { FilePickerActionSheet } from './FilePickerActionSheet';
import { type PickedFile, pickDocuments, pickMedia } from './pickFiles';

/** An iPhone opens no document picker while the sheet still stands. */
const SHEET_LEAVES_MILLISECONDS = 100;

const pickFiles = async () => {
  const source = await promiseDialog(FilePickerActionSheet);
  if (source === FilePickerActionSheet.Result.CAMERA_ROLL) return pickMedia({ mediaType: 'mixed' });
  if (source !== FilePickerActionSheet.Result.DOCUMENTS) return null;
  await sleep(SHEET_LEAVES_MILLISECONDS);
  return pickDocuments();
};

/** Asks where the files are and lets the person pick there. Null when nothing was picked, or a pick is going on. */
export const useFilesPicker = () => {
  const hold = useFileHolder();
  return useMemo(() => {
    const pick = oneAtATime(pickFiles);
    return async (): Promise<PickedFile[] | null> => {
      const picked = (await pick()) ?? null;
      for (const { uri } of picked ?? []) hold(uri);
      return picked;
    };
  }, [hold]);
};
