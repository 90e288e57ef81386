/*
 * Combines the search band with the list of found users. What is typed goes from the band through
 * a throttle to the owner, who searches and returns the result and the loading state as props. The
 * list then shows users, a message for an empty result, or nothing when there is no result yet.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, Text, View } from 'react-native';
import { text } from '@/components/design';
import { useThrottledCallback } from '@/components/hooks/useThrottledCallback';
import { KeyboardReservedSpace } from '@/components/layout/KeyboardReservedSpace';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import type { FoundUser, SearchField } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { UserSearchBand } from './UserSearchBand';
import { UserSearchResultCard } from './UserSearchResultCard';

type Props = {
  /** None before a search and after the result was dropped. */
  usersSearchResult: readonly FoundUser[] | undefined;
  isLoading: boolean;
  onSearch: (searchField: SearchField, searchTerm: string) => void;
  /**
   * Called instead of onSearch when the term is empty.
   */
  onClearSearchResult: () => void;
  onSelectUser: (user: FoundUser) => void;
  /** After a search that found nobody. */
  renderNoResults?: () => ReactElement;
  renderFooter?: () => ReactElement;
};

/**
 * A function, so that text and styles are read when drawing, after the styles below exist.
 */
const notFound = () => <Text style={styles.notFound}>{t('Trainers.NOT_FOUND')}</Text>;

export const UsersSearchForm = ({
  usersSearchResult,
  isLoading,
  onSearch,
  onClearSearchResult,
  onSelectUser,
  renderNoResults = notFound,
  renderFooter,
}: Props) => {
  // Typing reports each keystroke, so calls are throttled with a wait of 1000 ms. Clearing takes
  // the same route: "M" goes to onSearch, "" to onClearSearchResult. Handlers that change on each
  // render would change the dependencies each time as well.
  const search = useThrottledCallback(
    (field: SearchField, term: string) => (term ? onSearch(field, term) : onClearSearchResult()),
    [onSearch, onClearSearchResult],
    { wait: 1000 },
  );
  // The loader replaces only the list. The band stays mounted, and the typed term with it. An
  // undefined result shows no message, while an empty array shows renderNoResults.
  return (
    <View style={styles.form}>
      <UserSearchBand onSearch={search} />
      {isLoading ? (
        <LoadingScreen size="small" containerStyle={styles.loader} />
      ) : (
        <FlatList
          data={usersSearchResult}
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => <UserSearchResultCard user={item} onSelect={onSelectUser} />}
          ListEmptyComponent={usersSearchResult ? renderNoResults() : null}
          ListFooterComponent={renderFooter?.()}
          showsVerticalScrollIndicator={false}
          keyboardShouldPersistTaps="handled"
          contentContainerStyle={styles.list}
        />
      )}
      <KeyboardReservedSpace />
    </View>
  );
};

const styles = StyleSheet.create({
  form: { flex: 1, backgroundColor: colors.mintGreen },
  loader: { backgroundColor: 'transparent' },
  list: { paddingBottom: 40 },
  notFound: { ...text.subtitle, marginTop: 20, textAlign: 'center' },
});
