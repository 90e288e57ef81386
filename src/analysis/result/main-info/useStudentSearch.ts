import { useEffect, useEffectEvent, useState } from 'react';
import { ErrorDialog, promiseDialog } from '@/components/dialogs';
import { useIsMounted } from '@/components/hooks';
import { type FoundUser, getSearchMarnfeldUsers, getTrainerMarnfeldStudents } from '@/core/api';
import { logError } from '@/core/log';
import { useTextSearch } from '../../pick-lists/useTextSearch';

const SEARCH_DELAY = 500;

/** The trainer's students, and whom the search has found: nothing while the field is empty. */
export const useStudentSearch = (close: () => void) => {
  const [students, setStudents] = useState<FoundUser[]>();
  const [found, setFound] = useState<FoundUser[]>();
  const isMounted = useIsMounted();

  const giveUp = async (message: string, data: object) => {
    logError('ShareWithStudentOverlay', message, data);
    if (!isMounted()) return;
    close();
    await promiseDialog(ErrorDialog);
  };

  const loadingFailed = useEffectEvent((e: unknown) => giveUp('Unexpectd error loading students', { e }));
  useEffect(() => {
    getTrainerMarnfeldStudents().then(
      (answer) => setStudents(answer.students),
      (e: unknown) => loadingFailed(e),
    );
  }, []);

  const { isExecuting, onChangeText } = useTextSearch(async (searchText) => {
    try {
      setFound(searchText ? (await getSearchMarnfeldUsers(searchText)).results : undefined);
    } catch (e) {
      await giveUp('Search failed', { e, searchText });
    }
  }, SEARCH_DELAY);

  return { students, found, isExecuting, onChangeText };
};
