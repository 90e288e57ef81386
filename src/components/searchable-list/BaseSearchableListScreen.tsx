import { useCallback, useMemo, useState } from 'react';
import { SectionList, StyleSheet, Text, View } from 'react-native';
import { answerAndClose } from '@/components/answerAndClose';
import { space, text } from '@/components/design';
import { SearchHeader } from '@/components/header/SearchHeader';
import { useLoadAndQuitEvents } from '@/components/hooks/screenEvents';
import { SyncSafeAreaView } from '@/components/layout/SyncSafeAreaView';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { trackDiaryEvent } from '@/core/usageEvents';
import { keyboard } from '@/platform/keyboard';
import { EntryRow } from './EntryRow';
import { type ListEntry, type ListSection, queryOf, sectionsOf } from './listSections';
import { ShowMoreLess } from './ShowMoreLess';

export type SearchableListParams<Id extends string | number> = {
  /** What the field holds now. */
  selectedItemId?: Id | null;
  onItemSelect(id: Id): unknown;
};

export type SearchableListScreenProps<Id extends string | number> = {
  navigation: { isFocused: () => boolean; goBack: () => void };
  route: { params: SearchableListParams<Id> };
};

type BaseSearchableListScreenProps<Entry extends ListEntry> = SearchableListScreenProps<Entry['id']> & {
  /** What the names of the usage events begin with. */
  analyticsPrefix: string;
  headerTitle: string;
  emptyListTitle: string;
  items: readonly Entry[];
  /** Made once, outside the component. */
  getListSections: (entries: readonly Entry[]) => ListSection<Entry>[];
  showItemsIcons?: boolean;
  /** Shows only the beginning of the first section until it is expanded. */
  showMoreLessEnabled?: boolean;
};

export const BaseSearchableListScreen = <Entry extends ListEntry>({
  navigation,
  route: {
    params: { selectedItemId, onItemSelect },
  },
  analyticsPrefix,
  headerTitle,
  emptyListTitle,
  items,
  getListSections,
  showItemsIcons = false,
  showMoreLessEnabled = false,
}: BaseSearchableListScreenProps<Entry>) => {
  const [query, setQuery] = useState('');
  const [isExpanded, setExpanded] = useState(false);
  const isShortened = showMoreLessEnabled && !isExpanded;
  const sections = useMemo(
    () => sectionsOf(items, getListSections, { query, isShortened }),
    [items, getListSections, query, isShortened],
  );

  const track = useCallback(
    (suffix: string, data?: Record<string, unknown>) => trackDiaryEvent(`${analyticsPrefix}_${suffix}`, data),
    [analyticsPrefix],
  );
  useLoadAndQuitEvents(`${analyticsPrefix}_`);

  const pick = useCallback(
    (entry: Entry) => {
      track('content_click', { selectedBreed: entry });
      answerAndClose(navigation, () => onItemSelect(entry.id));
    },
    [track, navigation, onItemSelect],
  );

  return (
    <View style={styles.screen}>
      <SearchHeader
        title={headerTitle}
        backText={t('General.END')}
        onSearch={(typed) => setQuery(queryOf(typed))}
        onClean={() => {
          track('cross_click');
          setQuery('');
        }}
        onFocus={() => track('search_select')}
        onClose={() => {
          track('cancel_click');
          navigation.goBack();
        }}
      />
      <SyncSafeAreaView edges={SIDES} style={styles.screen}>
        <SectionList
          sections={sections}
          keyExtractor={({ id }) => String(id)}
          renderItem={({ item }) => (
            <EntryRow entry={item} isSelected={item.id === selectedItemId} hasIcon={showItemsIcons} onPress={pick} />
          )}
          renderSectionHeader={({ section }) => (
            <Text accessibilityRole="header" style={styles.title}>
              {section.categoryTitle}
            </Text>
          )}
          renderSectionFooter={({ section }) =>
            section.showMoreLessEnabled && !query ? (
              <ShowMoreLess isExpanded={isExpanded} onPress={() => setExpanded(!isExpanded)} />
            ) : null
          }
          ListEmptyComponent={<Text style={styles.empty}>{emptyListTitle}</Text>}
          stickySectionHeadersEnabled={false}
          initialNumToRender={16}
          onScrollBeginDrag={() => track('content_scroll')}
          keyboardShouldPersistTaps="handled"
          {...keyboard.closeByDrag}
          contentContainerStyle={styles.content}
        />
      </SyncSafeAreaView>
    </View>
  );
};

const SIDES = ['left', 'right', 'bottom'] as const;

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  content: { paddingHorizontal: space.large, paddingBottom: 48 },
  title: { ...text.subtitle, marginTop: space.xLarge, marginBottom: space.small },
  empty: { ...text.subtitle, marginTop: space.xxLarge, textAlign: 'center' },
});
