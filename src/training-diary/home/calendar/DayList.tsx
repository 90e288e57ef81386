import { useScrollToTop } from '@react-navigation/native';
import { memo, type ReactElement, useCallback, useMemo, useRef, useState } from 'react';
import { Animated, type ScrollViewProps, type SectionList, StyleSheet, Text, View } from 'react-native';
import { Touchable } from '@/components/buttons';
import { radius, space, TOUCH_SIZE, text } from '@/components/design';
import { EmptyAwareSectionList, PullToRefresh } from '@/components/lists';
import { t } from '@/core/i18n';
import { logUnhandled } from '@/core/log';
import { colors } from '@/core/theme';
import { DAY_TITLE_HEIGHT, DayTitle } from '../../DayTitle';
import type { DiaryEntry } from '../../diaryEntry';
import { HorseEventCalendar } from '../../HorseEventCalendar';
import { HorseEventListItem, heightOfEventListItem } from '../../HorseEventListItem';
import { refreshHorses } from '../horses/useHorsesList';
import type { DayGroup } from './dayGroups';

type Fading = { opacity: Animated.Value };

type Props = Fading & {
  /** All that stands over the days. */
  header: ReactElement;
  /** Without them the page is its header alone. */
  days?: DayGroup[];
  /** Until then an empty list doesn't mean that there are no events. */
  isLoaded: boolean;
  /** A pull loads the horses first. */
  onReloadDays(): void;
  onSeeMore?: () => void;
  onScroll: NonNullable<ScrollViewProps['onScroll']>;
};

const NO_DAYS: DayGroup[] = [];

// How much of the list is drawn, in multiples of its height. Each turn of the calendar draws all rows again, so there
// are few of them until somebody scrolls.
const RESTING_WINDOW = 1.5;
const SCROLLING_WINDOW = 3;

/** The one scrolling list of the diary. */
export const DayList = ({ header, days, isLoaded, onReloadDays, opacity, onSeeMore, onScroll }: Props) => {
  const list = useRef<SectionList<DiaryEntry, DayGroup>>(null);
  useScrollToTop(list);
  const { refreshing, refresh } = useRefresh(onReloadDays);
  const [headerHeight, setHeaderHeight] = useState(0);
  const [isScrolled, setScrolled] = useState(false);
  const getItemLayout = useCellPlaces(days ?? NO_DAYS, headerHeight);

  const renderTitle = useCallback(
    ({ section }: { section: DayGroup }) => <DayTitle title={section.date} opacity={opacity} />,
    [opacity],
  );
  const renderEntry = useCallback(
    ({ item }: { item: DiaryEntry }) => <Entry entry={item} opacity={opacity} />,
    [opacity],
  );

  return (
    <EmptyAwareSectionList
      ref={list}
      sections={days ?? NO_DAYS}
      keyExtractor={keyByPlace}
      renderSectionHeader={renderTitle}
      renderItem={renderEntry}
      getItemLayout={getItemLayout}
      ListHeaderComponent={
        <View onLayout={({ nativeEvent }) => setHeaderHeight(nativeEvent.layout.height)}>{header}</View>
      }
      ListEmptyComponent={days && isLoaded ? <NoEventsThisPeriod opacity={opacity} /> : undefined}
      ListFooterComponent={days && <SeeMoreActivities onPress={onSeeMore} opacity={opacity} />}
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={refresh} />}
      onScroll={(event) => {
        setScrolled(event.nativeEvent.contentOffset.y > 0);
        onScroll(event);
      }}
      scrollEventThrottle={16}
      stickySectionHeadersEnabled={false}
      initialNumToRender={5}
      windowSize={isScrolled ? SCROLLING_WINDOW : RESTING_WINDOW}
      contentContainerStyle={styles.content}
    />
  );
};

/** Rows have no state, so another week reuses the rows that are there instead of building new ones. */
const keyByPlace = (_: DiaryEntry, index: number) => String(index);

/** The browser's list doesn't notice that a reused row has moved, so the positions are calculated. */
const useCellPlaces = (days: DayGroup[], headerHeight: number) =>
  useMemo(() => {
    // The list gives each section an empty last cell.
    const lengths = days.flatMap(({ data }) => [DAY_TITLE_HEIGHT, ...data.map(heightOfEventListItem), 0]);
    let end = headerHeight;
    const places = lengths.map((length, index) => {
      end += length;
      return { index, length, offset: end - length };
    });
    return (_: unknown, index: number) => places[index] ?? { index, length: 0, offset: end };
  }, [days, headerHeight]);

const useRefresh = (reloadDays: () => void) => {
  const [refreshing, setRefreshing] = useState(false);
  const refresh = () => {
    setRefreshing(true);
    refreshHorses()
      .then(reloadDays)
      .catch(logUnhandled('TrainingDiaryHome'))
      .finally(() => setRefreshing(false));
  };
  return { refreshing, refresh };
};

const Entry = memo(function Entry({ entry, opacity }: Fading & { entry: DiaryEntry }) {
  return (
    <Animated.View style={{ opacity }}>
      <HorseEventListItem
        event={entry}
        showHorseName
        onSelected={() => HorseEventCalendar.goToEditHorseEventScreen(entry)}
      />
    </Animated.View>
  );
});

const NoEventsThisPeriod = ({ opacity }: Fading) => (
  <Animated.View style={[styles.empty, { opacity }]}>
    <View style={styles.emptyBox} />
    <Text style={styles.emptyText}>{t('TrainingDiary.NO_EVENTS_THIS_PERIOD')}</Text>
  </Animated.View>
);

const SeeMoreActivities = memo(function SeeMoreActivities({ onPress, opacity }: Fading & { onPress?: () => void }) {
  return (
    <Animated.View style={[styles.footer, { opacity }]}>
      <Touchable onPress={onPress} disabled={!onPress} style={styles.seeMore}>
        <Text style={[styles.seeMoreText, !onPress && styles.disabledText]}>
          {t('TrainingDiary.SEE_MORE_ACTIVITIES')}
        </Text>
      </Touchable>
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  content: { flexGrow: 1, backgroundColor: colors.white },
  empty: { gap: space.medium, marginTop: space.small, marginHorizontal: space.large },
  emptyBox: {
    height: 50,
    borderWidth: 1,
    borderStyle: 'dashed',
    borderColor: colors.slateGray,
    borderRadius: radius.small,
  },
  emptyText: { ...text.label, marginHorizontal: space.xxLarge, textAlign: 'center' },
  footer: { alignItems: 'center', marginTop: space.medium, marginBottom: 96 },
  seeMore: { minHeight: TOUCH_SIZE, justifyContent: 'center', paddingHorizontal: space.large },
  seeMoreText: { ...text.body, color: colors.black, textDecorationLine: 'underline' },
  disabledText: { color: colors.slateGray },
});
