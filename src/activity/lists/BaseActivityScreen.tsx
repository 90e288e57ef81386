import { type ReactElement, useRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { space } from '@/components/design';
import { UseScrollToTop } from '@/components/hooks/UseScrollToTop';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RecyclingList, type RecyclingListHandle } from '@/components/lists/RecyclingList';
import { ErrorScreen } from '@/components/screen-states/ErrorScreen';
import { LoadBanner } from '@/components/screen-states/LoadBanner';
import { LoadingScreen } from '@/components/screen-states/LoadingScreen';
import { type ActivityRecord, ActivityType } from '@/core/api';
import { isAndroid } from '@/core/settings';
import { colors } from '@/core/theme';
import type { ActivityRow } from '@/state/activities';
import { useAppSelector } from '@/state/hooks';
import { getUnreadChats } from '@/state/inbox';
import { getIsUnreadMessagesWithSpecificOpponent, isTrainer } from '@/state/profile';
import { VideoDownloadsProvider } from '../video/VideoDownloadsProvider';
import { Placeholder, type PlaceholderProps } from './Placeholder';
import type { ListScreenProps } from './tabDefinition';

const ACTIVITY_LIST_REFRESH_OFFSET = isAndroid ? 50 : undefined;

export type CardProps = { activity: ActivityRecord; isUnreadMessages?: boolean };

type Props = ListScreenProps & {
  header?: ReactElement;
  renderCard(card: CardProps): ReactElement;
  placeholder: PlaceholderProps;
  /** Something other than the list's own load keeps it from showing. */
  isWaiting?: boolean;
};

/** Downloads go on while the list loads again, which a push can cause at any time. */
export const BaseActivityScreen = (props: Props) => (
  <VideoDownloadsProvider>
    <Content {...props} />
  </VideoDownloadsProvider>
);

const Content = (props: Props) => {
  const { loading, error, activities, removedRows } = props.list;
  // A loaded list always holds a row, if only the placeholder: without any, its load is about to begin.
  const isAboutToLoad = !error && activities.length === 0 && removedRows.length === 0;
  if (loading || isAboutToLoad || props.isWaiting) return <LoadingScreen size="large" containerStyle={styles.screen} />;
  if (error) return <ErrorScreen errorMessage={error} onTryAgain={props.onLoad} />;
  return <LoadedList {...props} />;
};

const KNOWN_TYPES: string[] = Object.values(ActivityType);

const isActivity = (row: ActivityRow): row is ActivityRecord => KNOWN_TYPES.includes(row.type);
const idOf = ({ id }: ActivityRow) => id;
const buildOf = (row: ActivityRow) => (isActivity(row) ? `${row.type} ${row.status}` : row.type);

const LoadedList = ({ list, header, renderCard, placeholder, onLoad, onLoadMore }: Props) => {
  const handle = useRef<RecyclingListHandle<ActivityRow>>(null);
  const unreadChats = useAppSelector(getUnreadChats);
  const otherPerson = useAppSelector(isTrainer) ? 'riderId' : 'trainerId';

  const renderRow = ({ item }: { item: ActivityRow }) =>
    isActivity(item) ? (
      renderCard({
        activity: item,
        isUnreadMessages: getIsUnreadMessagesWithSpecificOpponent(unreadChats, item[otherPerson]),
      })
    ) : (
      <Placeholder {...placeholder} />
    );

  return (
    <View style={styles.screen}>
      <UseScrollToTop scrollableRef={handle} />
      <RecyclingList
        ref={handle}
        data={list.activities}
        keyExtractor={idOf}
        getItemType={buildOf}
        renderItem={renderRow}
        ListHeaderComponent={header}
        ListHeaderComponentStyle={styles.header}
        ListFooterComponent={list.loadingMore ? <ActivityIndicator style={styles.footer} aria-hidden /> : null}
        refreshControl={
          <PullToRefresh refreshing={false} onRefresh={onLoad} progressViewOffset={ACTIVITY_LIST_REFRESH_OFFSET} />
        }
        onEndReached={onLoadMore}
        onEndReachedThreshold={0.01}
        contentContainerStyle={styles.content}
      />
      {list.loadingMore && <LoadBanner />}
    </View>
  );
};

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.bgGreen },
  content: { padding: space.medium },
  header: { gap: space.medium },
  footer: { height: 70 },
});
