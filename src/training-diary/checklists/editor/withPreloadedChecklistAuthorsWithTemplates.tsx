import { type ComponentType, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { LoadingScreen } from '@/components/screen-states';
import type { ChecklistRecord } from '@/core/api';
import { colors, font } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { useAppDispatch } from '@/state/hooks';
import { resetAutoCompleteChecklistItems } from '@/state/training-diary';
import { ListsFailure } from '../ListsFailure';
import { useLoadedChecklists } from '../useLoadedChecklists';

/**
 * Opens the editor once the lists are there; where its opener's load has failed, it asks again. From then on it stays,
 * with all that was typed: a refused write empties the store's lists.
 */
export const withPreloadedChecklistAuthorsWithTemplates = <Props extends object>(
  Editor: ComponentType<Props & { lists: ChecklistRecord[] }>,
) =>
  function WithChecklists(props: Props) {
    const dispatch = useAppDispatch();
    const { lists, error } = useLoadedChecklists();
    const [lastLists, setLastLists] = useState(lists);
    if (lists && lists !== lastLists) setLastLists(lists);

    useEffect(() => {
      trackDiaryEvent('d_horse_checklist_home_load');
      return () => {
        trackDiaryEvent('d_horse_checklist_home_quit');
        dispatch(resetAutoCompleteChecklistItems());
      };
    }, [dispatch]);

    if (lastLists) return <Editor {...props} lists={lastLists} />;
    if (!error) return <LoadingScreen size="large" />;
    return (
      <View style={styles.failure}>
        <ListsFailure fontSize={font.xxLarge} />
      </View>
    );
  };

const styles = StyleSheet.create({ failure: { flex: 1, justifyContent: 'center', backgroundColor: colors.white } });
