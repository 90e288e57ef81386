import { useScrollToTop } from '@react-navigation/native';
import { type ReactNode, useMemo, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { space, text } from '@/components/design';
import { RecyclingList, type RecyclingListHandle } from '@/components/lists/RecyclingList';
import { LoadFailure } from '@/components/screen-states/LoadFailure';
import { LoadingIndicator } from '@/components/screen-states/LoadingIndicator';
import type { TopicListItem } from '@/core/api';
import { t } from '@/core/i18n';
import { colors } from '@/core/theme';
import { useSteadyTop } from '@/platform/recycler';
import { getTopics } from '@/state/feed';
import { useAppSelector } from '@/state/hooks';
import { StartUsingDiary } from './list/StartUsingDiary';
import { TopicFilterSelect } from './list/TopicFilterSelect';
import { TopicToggleCarousel } from './list/TopicToggleCarousel';
import { topicFilters } from './list/topicFilters';
import { hasListFailed, isListLoading, useTopicPages } from './list/useTopicPages';
import { Video } from './Video';

const NOTHING: never[] = [];

type Props = {
  /** What may come and go at any time at the top, without moving what is read further down. */
  banners: ReactNode;
  children: ReactNode;
};

/** The scrolling body of a feed: its cards, given as children, stand above the endless list of videos. */
export const Topics = ({ banners, children }: Props) => {
  const entries = useAppSelector(getTopics);
  const { interests, choice, toggleInterest, chooseFilter, onEndReached, tryAgain } = useTopicPages();
  const list = useRef<RecyclingListHandle<TopicListItem>>(null);
  useScrollToTop(list);
  const { onScroll, onTopLayout } = useSteadyTop(list);

  // The list learns where its rows begin only when it is drawn, and cards that arrive late move that place.
  const [headerHeight, setHeaderHeight] = useState(0);
  const header = useMemo(
    () => (
      <View onLayout={({ nativeEvent: { layout } }) => layout.height > 0 && setHeaderHeight(layout.height)}>
        <View onLayout={onTopLayout}>{banners}</View>
        {children}
        <TopicToggleCarousel
          topics={interests ?? NOTHING}
          isTopicByIdSelected={(id) => choice.interestIds.includes(id)}
          onTopicPress={toggleInterest}
        />
        <TopicFilterSelect current={choice.filter} filters={topicFilters()} onFilterChange={chooseFilter} />
      </View>
    ),
    [banners, onTopLayout, children, interests, choice, toggleInterest, chooseFilter],
  );

  const footer = useMemo(() => <Footer onTryAgain={tryAgain} />, [tryAgain]);

  return (
    <RecyclingList
      ref={list}
      testID="feed"
      data={entries ?? NOTHING}
      extraData={headerHeight}
      renderItem={renderEntry}
      getItemType={kindOf}
      keyExtractor={positionOf}
      ListHeaderComponent={header}
      ListHeaderComponentStyle={styles.header}
      ListFooterComponent={footer}
      onScroll={onScroll}
      onEndReached={onEndReached}
      onEndReachedThreshold={0.01}
      showsVerticalScrollIndicator={false}
    />
  );
};

const positionOf = (_: TopicListItem, index: number) => String(index);

const kindOf = ({ video, startUsingTrainingDiary }: TopicListItem) => {
  if (video) return 'video';
  return startUsingTrainingDiary ? 'diary' : 'unknown';
};

const renderEntry = ({ item }: { item: TopicListItem }) => {
  if (item.video) return <Video video={item.video} />;
  return item.startUsingTrainingDiary ? <StartUsingDiary /> : null;
};

const Footer = ({ onTryAgain }: { onTryAgain(): void }) => {
  const isLoading = useAppSelector(isListLoading);
  const hasFailed = useAppSelector(hasListFailed);
  const isEmpty = useAppSelector((state) => getTopics(state)?.length === 0);
  return (
    <View style={styles.footer}>
      {isLoading && <LoadingIndicator size="large" />}
      {hasFailed && <LoadFailure onTryAgain={onTryAgain} />}
      {isEmpty && !isLoading && !hasFailed && <Text style={styles.empty}>{t('Feed.NO_VIDEOS')}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  header: { zIndex: 1 },
  // As high whatever it shows, or its changes would count as reaching the end; the open menu fits over it.
  footer: { minHeight: 140, alignItems: 'center', justifyContent: 'center' },
  empty: { ...text.body, paddingHorizontal: space.large, color: colors.slateGray, textAlign: 'center' },
});
