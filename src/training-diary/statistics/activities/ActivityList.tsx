import { memo, useCallback, useMemo } from 'react';
import { StyleSheet, Text } from 'react-native';
import { space, text } from '@/components/design';
import { RecyclingList } from '@/components/lists/RecyclingList';
import type { HorseEventSummary } from '@/core/api';
import { t } from '@/core/i18n';
import { colors, font } from '@/core/theme';
import { DayTitle } from '../../DayTitle';
import { HorseEventListItem } from '../../HorseEventListItem';
import { type ActivityRow, activityRows } from './activityRows';

type Props = {
  events: HorseEventSummary[];
  onSelect: (event: HorseEventSummary) => void;
  onEndReached: () => void;
};

const END_REACH = 0.01;
/** With it some 30 rows are drawn from the start. */
const DRAWN_AHEAD = 500;

const keyOf = (row: ActivityRow) => (typeof row === 'string' ? row : row.id);

const kindOf = (row: ActivityRow) => (typeof row === 'string' ? 'day' : 'event');

export const ActivityList = memo(function ActivityList({ events, onSelect, onEndReached }: Props) {
  const rows = useMemo(() => activityRows(events), [events]);
  const renderRow = useCallback(
    ({ item: row }: { item: ActivityRow }) =>
      typeof row === 'string' ? (
        <DayTitle title={row} />
      ) : (
        <HorseEventListItem event={row} onSelected={() => onSelect(row)} />
      ),
    [onSelect],
  );
  return (
    <RecyclingList
      data={rows}
      keyExtractor={keyOf}
      getItemType={kindOf}
      renderItem={renderRow}
      drawDistance={DRAWN_AHEAD}
      ListEmptyComponent={NoActivitiesMessage}
      onEndReached={onEndReached}
      onEndReachedThreshold={END_REACH}
      contentContainerStyle={styles.content}
    />
  );
});

const NoActivitiesMessage = () => <Text style={styles.empty}>{t('TrainingDiary.NO_EVENTS_THIS_PERIOD')}</Text>;

const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 40 },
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
