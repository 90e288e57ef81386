import { useMemo } from 'react';
import { promiseDialog } from '@/components/dialogs/promiseDialog';
import { useFileHolder } from '@/components/hooks/useFileHolder';
import { type FileForm, useIsFetching } from '@/components/inputs/form';
import { oneAtATime, sleep } from '@/core/events';
import { FilePickerActionSheet } from './FilePickerActionSheet';
import { type PickedFile, pickDocuments, pickMedia } from './pickFiles';

/** An iPhone opens no document picker while the sheet still stands. */
const SHEET_LEAVES_MILLISECONDS = 100;

const pickFrom = async (source: 'CAMERA_ROLL' | 'DOCUMENTS') => {
  if (source === FilePickerActionSheet.Result.CAMERA_ROLL) return pickMedia({ mediaType: 'mixed' });
  await sleep(SHEET_LEAVES_MILLISECONDS);
  return pickDocuments();
};

export const useFilesPicker = (form: FileForm) => {
  const hold = useFileHolder();
  const { fetchFile } = form;
  const pickFiles = useMemo(() => {
    const pick = oneAtATime(async () => {
      const source = await promiseDialog(FilePickerActionSheet);
      if (!source || source === FilePickerActionSheet.Result.CANCEL) return null;
      return fetchFile(() => pickFrom(source));
    });
    return async (): Promise<PickedFile[] | null> => {
      const picked = (await pick()) ?? null;
      for (const { uri } of picked ?? []) hold(uri);
      return picked;
    };
  }, [hold, fetchFile]);
  return {
    /** Asks where the files are and lets the person pick there. Null when nothing was picked, or a pick is going on. */
    pickFiles,
    /** Also while the phone fetches or converts what was picked, which takes it minutes for a long video. */
    isPicking: useIsFetching(form),
  };
};
