import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { space } from '@/components/design';
import { FadeInAnimation } from '@/components/layout';
import { LoadFailure, LoadingIndicator } from '@/components/screen-states';
import { trackDiaryEvent } from '@/core/usageEvents';
import { NavigationService } from '@/navigator/NavigationService';
import { ChecklistsList } from './ChecklistsList';
import { useLoadedChecklists } from './useLoadedChecklists';

/** A quicker answer shows no loader, which would only flash. */
const SLOW_MILLISECONDS = 500;

const openEditor = (listId?: string) => {
  if (listId) {
    trackDiaryEvent('d_home_checklists_list_press', { listId });
    NavigationService.navigate('Checklist', { list: { listId }, isChecklistEditingMode: true });
  } else {
    trackDiaryEvent('d_home_checklists_new_list_press');
    NavigationService.navigate('Checklist', { createNewList: true, isChecklistEditingMode: true });
  }
};

export const ChecklistsTab = () => {
  const { lists, authors, loading, error, load } = useLoadedChecklists();
  const isSlow = useIsSlow(loading);

  if (error) return <LoadFailure onTryAgain={load} />;
  if (isSlow) return <LoadingIndicator style={styles.loader} />;
  return (
    lists && (
      <FadeInAnimation style={styles.lists}>
        <ChecklistsList
          lists={lists}
          authors={authors}
          useSectionList={false}
          onSelectedChecklistIdChange={openEditor}
        />
      </FadeInAnimation>
    )
  );
};

const useIsSlow = (isLoading: boolean) => {
  const [isSlow, setIsSlow] = useState(false);
  useEffect(() => {
    if (!isLoading) return undefined;
    const timer = setTimeout(() => setIsSlow(true), SLOW_MILLISECONDS);
    return () => {
      clearTimeout(timer);
      setIsSlow(false);
    };
  }, [isLoading]);
  return isLoading && isSlow;
};

const styles = StyleSheet.create({
  loader: { alignItems: 'center', marginTop: space.xxLarge },
  lists: { marginBottom: 64 },
});
