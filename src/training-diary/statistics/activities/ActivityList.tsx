import { memo, useCallback, useMemo } from 'react';
import { FlatList, type ScrollViewProps, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { space, text } from '@/components/design';
import type { HorseEventSummary } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { DayTitle, heightOfDayTitle } from '../../DayTitle';
import { HorseEventListItem, heightOfEventListItem } from '../../HorseEventListItem';
import { type ActivityRow, activityRows } from './activityRows';

type Props = {
  events: HorseEventSummary[];
  onSelect: (event: HorseEventSummary) => void;
  onEndReached: () => void;
};

const END_REACH = 0.01;
const ROOM_BELOW = 40;

const keyOf = (row: ActivityRow) => (typeof row === 'string' ? row : row.id);

const heightOf = (row: ActivityRow, fontScale: number) =>
  typeof row === 'string' ? heightOfDayTitle(fontScale) : heightOfEventListItem(row, fontScale);

/** One flat list: a list of sections walks through all its days for each row that it draws. */
export const ActivityList = memo(function ActivityList({ events, onSelect, onEndReached }: Props) {
  const { fontScale } = useWindowDimensions();
  const rows = useMemo(() => activityRows(events), [events]);
  const getItemLayout = useMemo(() => {
    const offsets = [0];
    for (const row of rows) offsets.push((offsets[offsets.length - 1] ?? 0) + heightOf(row, fontScale));
    // The list draws too few rows when its window ends beyond the last one.
    offsets[rows.length] = (offsets[rows.length] ?? 0) + ROOM_BELOW;
    return (_: unknown, index: number) => {
      const offset = offsets[index] ?? 0;
      return { index, offset, length: (offsets[index + 1] ?? offset) - offset };
    };
  }, [rows, fontScale]);
  const renderRow = useCallback(
    ({ item, index }: { item: ActivityRow; index: number }) => (
      <Row row={item} height={getItemLayout(rows, index).length} onSelect={onSelect} />
    ),
    [rows, getItemLayout, onSelect],
  );
  // The browser's list keeps silent when a fling gets to the end before the last row is drawn.
  const watchEnd: ScrollViewProps['onScroll'] = ({
    nativeEvent: { contentOffset, contentSize, layoutMeasurement },
  }) => {
    if (contentSize.height - contentOffset.y <= layoutMeasurement.height * (1 + END_REACH)) onEndReached();
  };

  return (
    <FlatList
      data={rows}
      keyExtractor={keyOf}
      renderItem={renderRow}
      getItemLayout={getItemLayout}
      ListEmptyComponent={NoActivitiesMessage}
      onEndReached={onEndReached}
      onEndReachedThreshold={END_REACH}
      onScroll={watchEnd}
      initialNumToRender={30}
      maxToRenderPerBatch={3}
      windowSize={3}
      contentContainerStyle={styles.content}
    />
  );
});

type RowProps = Pick<Props, 'onSelect'> & { row: ActivityRow; height: number };

const Row = memo(function Row({ row, height, onSelect }: RowProps) {
  return (
    <View style={{ height }}>
      {typeof row === 'string' ? (
        <DayTitle title={row} />
      ) : (
        <HorseEventListItem event={row} onSelected={() => onSelect(row)} />
      )}
    </View>
  );
});

const NoActivitiesMessage = () => <Text style={styles.empty}>{t('TrainingDiary.NO_EVENTS_THIS_PERIOD')}</Text>;

const styles = StyleSheet.create({
  content: { flexGrow: 1 },
  empty: {
    ...text.title,
    marginVertical: 'auto',
    padding: space.xxLarge,
    fontFamily: font.REGULAR,
    fontSize: font.semiXLarge,
    color: colors.slateGray,
    textAlign: 'center',
  },
});
